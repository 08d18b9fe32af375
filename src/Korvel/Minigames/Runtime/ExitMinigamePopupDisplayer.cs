using Popups;
using Tools;
using UIFlow;

namespace Minigames;

/// <summary>Asks whether to leave the minigame. It pauses meanwhile, and goes on if the player stays.</summary>
public sealed class ExitMinigamePopupDisplayer : MinigameComponent
{
    [Authored] private PopupBlueprint _exitGamePopup = null!;
    [Authored] private GameText _description = new();
    [Authored] private GameText _yes = new();
    [Authored] private GameText _no = new();

    private readonly SerialDisposable _answer = new();

    /// <summary>Goes on with a paused game. In all other states the player is asked.</summary>
    public void GoBack()
    {
        if (_events.CurrentState == GameState.Paused)
            _events.ResumeGame();
        else
            Show();
    }

    public void Show()
    {
        if (_events.CurrentState == GameState.Leaving)
            return;

        var popup = PopupManager.Instance.Create(_exitGamePopup)
            .SetDescription(_description)
            .SetConfirmationButtonText(_yes)
            .SetCancelButtonText(_no)
            .SetConfirmAction(_events.LeaveGame)
            .SetIsRisky()
            .Show();
        if (_events.CurrentState != GameState.Started)
            return;

        _events.PauseGame();
        _answer.Disposable = popup.Get<UIScreenDisplayer>()!.Screen.IsInStack
            .Where(static isOpen => !isOpen)
            .Take(1)
            .Subscribe(_ => _events.ResumeGame());
    }

    protected override void OnCreated() => _answer.AddTo(this);
}
