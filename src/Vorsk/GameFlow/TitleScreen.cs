using SaveSystem;

/// <summary>
/// The first screen. It offers Continue when there is a saved game, and edits that slot's options, so that changes made here persist when
/// the game continues.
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
        // A game is loading: block further presses so that no second one starts.
        SaveManager.Instance.OnLoadStarted.Subscribe(_ => this.Get<CanvasGroup>()!.Interactable = false).AddTo(this);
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
