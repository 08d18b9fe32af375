/*
 * Fills a recycling list with one row for each save folder, newest file time first. The folders
 * are read on creation, on every enable and after a deletion. Refresh replaces the sorted list
 * before it sets RowCount, because FillRow looks its folder up in that list by row index. The
 * row's contents come from LoadGameViewModel.From, which reads the folder through the holders kept
 * here.
 */
using CharacterSkins;
using PlayFabHelper;
using SaveSystem;
using Tools;

/// <summary>Lists all saved games, the one played last at the top.</summary>
public sealed class LoadGameListView : Component
{
    [Authored] private CharacterNameSavedDataHolder _playerSavedData = null!;
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;
    [Authored] private GameDurationSavedDataHolder _gameDurationSavedData = null!;
    [Authored] private SkinSavedDataHolder _skinSavedData = null!;
    [Authored] private PlayFabCredentialSaveDataHolder _credentialSavedData = null!;

    private RecyclingList _recyclingList = null!;
    private List<string> _saveDirectories = [];

    protected override void OnCreated()
    {
        _recyclingList = this.Get<RecyclingList>()!;
        _recyclingList.FillRow = FillRow;
        ReadSaveDirectories();
    }

    protected override void OnEnabled()
    {
        Refresh();
        SaveManager.Instance.OnSaveDeleted.Subscribe(_ => Refresh()).AddToEnabled(this);
    }

    private void Refresh()
    {
        ReadSaveDirectories();
        // A deletion moves the later folders up by one index, so rows filled earlier may no longer
        // match theirs.
        _recyclingList.Clear();
        _recyclingList.RowCount = _saveDirectories.Count;
    }

    private void ReadSaveDirectories() =>
        _saveDirectories = [.. SaveManager.Instance.GetSaveFilesPaths().OrderByDescending(FileUtils.GetMostRecentFileTime)];

    private void FillRow(SceneObject row, int index) => row.Get<ModelContainer>()!.SetValue(LoadGameViewModel.From(
        _saveDirectories[index],
        _playerSavedData,
        _battleSavedData,
        _gameDurationSavedData,
        _skinSavedData,
        _credentialSavedData,
        _saveDirectories.Count));
}
