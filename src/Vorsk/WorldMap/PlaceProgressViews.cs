/*
 * Shows progress texts for the selected location or prefecture. The two abstract bases listen to a
 * selection, ask Count for the numbers, then set visibility and text; the sealed classes just
 * supply their saved data and pick the matching PlaceProgress factory. Counting happens when the
 * selection notifies, so a change in the saved data alone does not update the text.
 */
using Quest;
using TextTools;

/// <summary>Counts something in the selected location, and hides where there is nothing to count.</summary>
public abstract class SelectedLocationProgressView : BasicText
{
    [Authored] private LocationDataReactiveDataHolder _selectedLocation = null!;

    protected override void OnStarted() => _selectedLocation.Property.Subscribe(location =>
    {
        // A single location is wrapped in an array so that the same counting code serves locations
        // and prefectures. Null becomes an empty array, whose total of 0 hides the object.
        var progress = Count(location == null ? [] : [location]);
        Object.SetActive(progress.Total > 0);
        SetText(progress.ToString());
    }).AddTo(this);

    /// <summary>
    /// Must accept an empty array, which stands for no selection.
    /// </summary>
    protected abstract PlaceProgress Count(LocationData[] locations);
}

public sealed class SelectedLocationBattlesView : SelectedLocationProgressView
{
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;

    protected override PlaceProgress Count(LocationData[] locations) => PlaceProgress.OfBattles(locations, _battleSavedData);
}

public sealed class SelectedLocationLessonsView : SelectedLocationProgressView
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    protected override PlaceProgress Count(LocationData[] locations) => PlaceProgress.OfLessons(locations, _lessonSavedData);
}

public sealed class SelectedLocationQuestView : SelectedLocationProgressView
{
    /// <summary>
    /// True counts the optional quests and false the main ones, so showing both kinds takes two
    /// components.
    /// </summary>
    [Authored] private bool _isOptionalQuests;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;

    protected override PlaceProgress Count(LocationData[] locations) => PlaceProgress.OfQuests(locations, _questSavedData, _isOptionalQuests);
}

/// <summary>Counts something in all locations of the selected prefecture.</summary>
public abstract class SelectedPrefectureProgressView : BasicText
{
    [Authored] private PrefectureDataReactiveDataHolder _selectedPrefecture = null!;

    /// <summary>
    /// When false, a prefecture without such goals stays visible as 0 / 0.
    /// </summary>
    protected virtual bool HidesWhenEmpty => false;

    /// <summary>
    /// The subscription is tied to the component's lifetime and not to its being enabled. It
    /// therefore survives the object's own deactivation, and a later selection can show the object
    /// again.
    /// </summary>
    protected override void OnStarted() => _selectedPrefecture.Property.Subscribe(prefecture =>
    {
        // The locations are passed unfiltered, so undiscovered ones raise the total too.
        var progress = Count(prefecture?.Locations ?? []);
        Object.SetActive(!HidesWhenEmpty || progress.Total > 0);
        // With no prefecture the text is blanked, since the object may remain active and would
        // otherwise read 0 / 0.
        SetText(prefecture == null ? "" : progress.ToString());
    }).AddTo(this);

    protected abstract PlaceProgress Count(LocationData[] locations);
}

public sealed class SelectedPrefectureBattlesView : SelectedPrefectureProgressView
{
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;

    protected override PlaceProgress Count(LocationData[] locations) => PlaceProgress.OfBattles(locations, _battleSavedData);
}

public sealed class SelectedPrefectureLessonsView : SelectedPrefectureProgressView
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    protected override PlaceProgress Count(LocationData[] locations) => PlaceProgress.OfLessons(locations, _lessonSavedData);
}

public sealed class SelectedPrefectureQuestView : SelectedPrefectureProgressView
{
    [Authored] private bool _isOptionalQuests;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;

    /// <summary>
    /// A prefecture without quests of the chosen kind hides this view, unlike the battle and lesson
    /// views.
    /// </summary>
    protected override bool HidesWhenEmpty => true;

    protected override PlaceProgress Count(LocationData[] locations) => PlaceProgress.OfQuests(locations, _questSavedData, _isOptionalQuests);
}
