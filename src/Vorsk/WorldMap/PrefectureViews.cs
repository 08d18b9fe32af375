/*
 * Mirrors a prefecture holder into a name, a highlight or a map picture. The name and the
 * highlight follow their holder for the life of the component, while the map picture listens just
 * while it is enabled.
 */
using TextTools;
using UITools;

/// <summary>Shows the name of a prefecture.</summary>
public sealed class CurrentPrefectureTextView : BasicText
{
    [Authored] private PrefectureDataReactiveDataHolder _currentPrefecture = null!;
    /// <summary>
    /// A fake prefecture gives an empty text if this is set, and its name otherwise. Null gives an
    /// empty text either way.
    /// </summary>
    [Authored] private bool _dontShowIfFake;

    protected override void OnStarted() => _currentPrefecture.Property
        .Subscribe(prefecture => SetText(prefecture == null || _dontShowIfFake && prefecture.IsFakePrefecture
            ? ""
            : prefecture.GetPrefectureNameText(withIndex: false, withoutStyle: true)))
        .AddTo(this);
}

/// <summary>Colours a prefecture on the map of the country.</summary>
public sealed class PrefectureHighlighterOnMap : BasicImage
{
    [Authored] private PrefectureDataReactiveDataHolder _currentPrefecture = null!;

    protected override void OnStarted() => _currentPrefecture.Property.Subscribe(prefecture =>
    {
        // The image is switched off without a highlight, because an image with no sprite would
        // draw a plain rectangle.
        SetEnable(prefecture?.MapHighlight != null);
        SetSprite(prefecture?.MapHighlight);
    }).AddTo(this);
}

public sealed class SelectedPrefectureMapView : BasicImage
{
    [Authored] private PrefectureDataReactiveDataHolder _selectedPrefecture = null!;

    /// <summary>
    /// Prefectures without a map are filtered out, so the last map stays in place instead of being
    /// replaced by nothing.
    /// </summary>
    protected override void OnEnabled() => _selectedPrefecture.Property
        .Where(static prefecture => prefecture is { HasMap: true })
        .Subscribe(prefecture => SetSprite(prefecture!.PrefectureMap))
        .AddToEnabled(this);
}
