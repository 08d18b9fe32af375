/*
 * Fills a recycling list with one row for each listed prefecture and handles the clicks on them.
 * OnCreated sorts the prefectures and installs the row callback, which has to happen before
 * OnEnabled subscribes and refreshes. A click on a found prefecture goes to Select, whose
 * notification refreshes the rows in turn, so the background moves to the new row.
 */
using Japanese;
using Tools;
using Tooltips;

/// <summary>Lists the prefectures beside the map of the country. A discovered one can be selected.</summary>
public sealed class PrefectureListView : Component
{
    private const float TooltipOffset = 25;

    [Authored] private PrefectureDataList _gamePrefectures = null!;
    [Authored] private LocationSaveDataHolder _locationsSavedData = null!;
    [Authored] private PrefectureDataReactiveDataHolder _selectedPrefecture = null!;
    [Authored] private PrefectureDataReactiveDataHolder _currentPrefecture = null!;
    [Authored] private LocationDataReactiveDataHolder _selectedLocation = null!;
    [Authored] private LocationDataReactiveDataHolder _currentLocation = null!;
    [Authored] private GameText _unlockableText = null!;
    [Authored] private TooltipBlueprint _tooltip = null!;

    private RecyclingList _list = null!;
    /// <summary>
    /// The position in this array is the row number, which need not equal the prefecture's Index.
    /// It is filled once in OnCreated.
    /// </summary>
    private PrefectureData[] _prefectureListSorted = [];

    /// <summary>The rows are reused, so that the focus is kept.</summary>
    public void RefreshList()
    {
        _list.RowCount = _prefectureListSorted.Length;
        _list.Refresh();
    }

    protected override void OnCreated()
    {
        _prefectureListSorted = [.. _gamePrefectures.Value.Where(static prefecture => prefecture.IsVisibleInThePrefectureList()).OrderBy(static prefecture => prefecture.Index)];
        _list = this.Get<RecyclingList>()!;
        _list.FillRow = PopulateItems;
    }

    /// <summary>
    /// Subscribing delivers the current value at once, so the rows are also rebuilt on enabling and
    /// pick up prefectures found in the meantime.
    /// </summary>
    protected override void OnEnabled() => _selectedPrefecture.Property.Subscribe(_ => RefreshList()).AddToEnabled(this);

    private void PopulateItems(SceneObject row, int rowIndex) => row.Get<ModelContainer>()!.SetValue(GenerateViewModel(_prefectureListSorted[rowIndex]));

    private PrefectureMapListElementViewModel GenerateViewModel(PrefectureData prefecture)
    {
        var isFound = _locationsSavedData.IsPrefectureFound(prefecture);
        // The rows are too low for a reading above the name.
        var text = isFound ? FuriganaUtils.HideFormattedFurigana(prefecture.GetPrefectureNameText(withIndex: true, withoutStyle: true)) : $"{prefecture.Index} - {TextTools.SpriteUtils.GetSprite("lock")}";
        // The two marks are independent: a row has both when the player's own prefecture is
        // selected.
        return new(text, GetPrefectureButtonAction(prefecture, !isFound), prefecture == _selectedPrefecture.Value, prefecture == _currentPrefecture.Value);
    }

    /// <summary>
    /// A locked row still gets an action, so that a click explains the lock.
    /// </summary>
    private Action GetPrefectureButtonAction(PrefectureData prefecture, bool isLocked) => isLocked ? DisplayUnlockableTooltip : () => Select(prefecture);

    private void DisplayUnlockableTooltip() => LockTooltip.Show(_tooltip, _unlockableText, TooltipOffset);

    private void Select(PrefectureData prefecture)
    {
        // Set before the location, so listeners to the prefecture still see the previous location
        // while they run.
        _selectedPrefecture.SetValue(prefecture, forceNotify: true);
        // In the player's own prefecture the selection lands on the player's location, elsewhere
        // on the default one. If there is no current location, the comparison fails and the
        // default is used.
        _selectedLocation.SetValue(_currentLocation.Value?.Prefecture == prefecture ? _currentLocation.Value : prefecture.GetDefaultLocation(_locationsSavedData));
    }
}
