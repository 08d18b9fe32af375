using SaveSystem;

/// <summary>
/// What the player meets first. It offers to go on where there is a saved game, and its options are those of that game,
/// so that a change made here is still there when the game goes on.
/// </summary>
public sealed class TitleScreen : Component
{
    [Authored] private SceneObject _menuWithSavedGames = null!;
    [Authored] private SceneObject _menuWithoutSavedGames = null!;
    [Authored] private OptionsSavedData _options = null!;

    protected override void OnStarted()
    {
        ShowSlots();
        SaveManager.Instance.OnSaveDeleted.Subscribe(_ => ShowSlots()).AddTo(this);
        // A game is on its way: who presses again must not begin another.
        SaveManager.OnSlotClosing.Subscribe(_ => this.Get<CanvasGroup>()!.Interactable = false).AddTo(this);
    }

    private void ShowSlots()
    {
        var hasSlots = SaveManager.Instance.GetSaveSlotNumber() > 0;
        _menuWithSavedGames.SetActive(hasSlots);
        _menuWithoutSavedGames.SetActive(!hasSlots);
        if (hasSlots)
            _options.Load(FileUtils.GetMostRecentlyEditedSubdirectory(SaveManager.DefaultSaveDirectory, recursive: false)!);
        else
            _options.Unload();
    }
}
