using MVVM;
using Popups;
using SaveSystem;
using Tools;
using UITools;

/// <summary>Loads the saved game of its row.</summary>
public sealed class LoadSaveFromDirectoryButton : BasicButton
{
    public override void ClickAction() => SaveManager.Instance.LoadFromFullDirectory(this.GetModel<ISaveDirectoryPath>()!.SaveDirectoryPath);
}

/// <summary>Deletes the saved game of its row, once the player has confirmed it.</summary>
public sealed class DeleteSaveFromDirectoryButton : BasicButton
{
    [Authored] private GameText _confirmationText = null!;
    /// <summary>For a saved game that also has a copy online.</summary>
    [Authored] private GameText _linkedConfirmationText = null!;
    [Authored] private BaseCloudSaveData _cloudSaveData = null!;
    [Authored] private GameText _yesText = null!;
    [Authored] private GameText _noText = null!;
    [Authored] private PopupBlueprint _blueprint = null!;
    [Authored] private Sprite? _warning;
    [Authored] private Optional<GameSound> _deleteSound;

    public override void ClickAction()
    {
        var folder = this.GetModel<ISaveDirectoryPath>()!.SaveDirectoryPath;
        PopupManager.Instance.Create(_blueprint)
            .SetImage(_warning)
            .SetDescription(_cloudSaveData.HasCopy(folder) ? _linkedConfirmationText : _confirmationText)
            .SetConfirmationButtonText(_yesText)
            .SetCancelButtonText(_noText)
            .SetConfirmAction(() => Delete(folder))
            .SetIsRisky()
            .Show();
    }

    private void Delete(string folder)
    {
        SaveManager.Instance.DeleteSave(folder);
        if (_deleteSound.Enabled)
            UIButtonSoundPlayer.Instance.PlaySound(_deleteSound.Value);
    }
}

/// <summary>Begins a new game in a slot of its own.</summary>
public sealed class ResetSaveButton : BasicButton
{
    public override void ClickAction() => SaveManager.Instance.StartNewGame();
}

/// <summary>Marks a saved game that also has a copy online.</summary>
public sealed class DisplayCloudIndicatorView : BaseReactiveDisplayerView<IDisplayCloudIndicator>
{
    protected override bool ShouldDisplay(IDisplayCloudIndicator model) => model.DisplayCloudIndicator;
}

/// <summary>Marks the saved game that is being played.</summary>
public sealed class RunningGameView : BaseReactiveDisplayerView<ISaveDirectoryPath>
{
    [Authored] private CharacterNameSavedDataHolder _playerSavedData = null!;

    protected override bool ShouldDisplay(ISaveDirectoryPath model) => model.SaveDirectoryPath == _playerSavedData.GetCurrentSaveDirectory();
}
