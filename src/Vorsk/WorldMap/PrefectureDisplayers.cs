/// <summary>Shows its own object depending on the selected prefecture.</summary>
public abstract class SelectedPrefectureDisplayer : Component
{
    [Authored] private PrefectureDataReactiveDataHolder _selectedPrefecture = null!;

    /// <summary>
    /// Bound to the component's lifetime, because the callback deactivates this very object and
    /// must still run later to show it again. The null test comes first, so no selection hides the
    /// object without asking IsShownFor.
    /// </summary>
    protected override void OnStarted() =>
        _selectedPrefecture.Property.Subscribe(prefecture => Object.SetActive(prefecture != null && IsShownFor(prefecture))).AddTo(this);

    /// <summary>
    /// Receives a prefecture that is not null. It is asked when the selection notifies, not when
    /// the prefecture's own state changes.
    /// </summary>
    protected abstract bool IsShownFor(PrefectureData prefecture);
}

/// <summary>
/// Uses the same test as PrefectureListView, so the info appears for the prefectures that qualify
/// for the list.
/// </summary>
public sealed class PrefectureInfoDisplayer : SelectedPrefectureDisplayer
{
    protected override bool IsShownFor(PrefectureData prefecture) => prefecture.IsVisibleInThePrefectureList();
}

public sealed class PrefectureZoomInButtonDisplayer : SelectedPrefectureDisplayer
{
    protected override bool IsShownFor(PrefectureData prefecture) => prefecture.HasMap;
}

/// <summary>Shows its own object while the selected prefecture is the one in which the player is.</summary>
public sealed class DisplayerAccordingToPrefectureEquality : Component
{
    [Authored] private PrefectureDataReactiveDataHolder _selectedPrefecture = null!;
    [Authored] private PrefectureDataReactiveDataHolder _currentPrefecture = null!;

    /// <summary>
    /// Either holder can trigger the comparison. Two nulls are equal, so the object also shows
    /// while neither is set.
    /// </summary>
    protected override void OnStarted() => _selectedPrefecture.Property
        .CombineLatest(_currentPrefecture.Property, static (selected, current) => selected == current)
        .Subscribe(Object.SetActive)
        .AddTo(this);
}
