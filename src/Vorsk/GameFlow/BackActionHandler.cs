using ActionSequence;
using Popups;
using SceneTools;
using Tools;
using Tooltips;
using Tutorial;
using UIFlow;
using UITools;

/// <summary>Handles the back and exit actions: closes the top screen, or asks whether to quit when none is open.</summary>
public sealed class BackActionHandler : Component
{
    [Authored] private UIScreenStack _stack = null!;
    [Authored] private UIScreenLayer? _dialogueLayer;
    [Authored] private InputAction _backAction = null!;
    [Authored] private InputAction _exitGameAction = null!;

    /// <summary>True to only raise the exit event instead of quitting, so that subscribers can save first.</summary>
    [Authored] private bool _exitOnlyNotified;

    [Authored] private PopupBlueprint _exitGamePopup = null!;
    [Authored] private GameText _description = null!;
    [Authored] private GameText _yes = null!;
    [Authored] private GameText _no = null!;

    public InputAction ActionRef => _backAction;

    /// <summary>False when there was no screen to go back from. A screen that refuses to close counts as handled.</summary>
    public bool BackAction() => !IsInDialogueOfTheStory() && _stack.CloseLast(isReplace: false, isBack: true);

    protected override void OnStarted()
    {
        _backAction.Enable();
        _exitGameAction.Enable();
    }

    protected override void OnUpdate()
    {
        if (TutorialManager.Instance is { IsTutorialRunning: true })
            return;

        // Everything but the tooltip of a tip is hidden behind the loading screen.
        if (SceneLoader.Instance.IsBusy && LoadingScreen.Instance.IsVisible())
        {
            if (IsPressed(_backAction))
                TooltipManager.Instance.CloseAll();
            return;
        }

        var (goesBack, exits) = (IsPressed(_backAction), IsPressed(_exitGameAction));
        if (!goesBack && !exits)
            return;

        _backAction.UseUp();
        _exitGameAction.UseUp();
        var asks = goesBack ? !BackAction() && exits : exits && _stack.IsEmpty();

        // The question would stand hidden behind the doors of a transition, and hold them closed.
        if (asks && !SceneLoader.Instance.IsBusy)
            AskToExit();
    }

    /// <summary>Android's back key triggers both actions.</summary>
    private static bool IsPressed(InputAction action) =>
        action.PerformedThisFrame || (Utils.IsAndroid(true) && Input.Keyboard[Key.Escape].PressedThisFrame);

    /// <summary>Leaving a dialogue skips its sequence, so a dialogue of a sequence that can't be skipped can't be left.</summary>
    private bool IsInDialogueOfTheStory() =>
        _stack.GetLast()?.Layer == _dialogueLayer && _dialogueLayer != null
        && ActionSequenceEvents.Instance.CurrentActionSequences.Any(static sequence => !sequence.AllowSkip);

    private void AskToExit()
    {
        var popup = PopupManager.Instance.Create(_exitGamePopup)
            .SetDescription(_description)
            .SetCancelButtonText(_no)
            .SetConfirmationButtonText(_yes)
            .SetConfirmAction(() => Utils.ExitGame(_exitOnlyNotified))
            .SetIsRisky()
            .Show();
        if (ActionSequenceEvents.Instance.CurrentActionSequences.Count > 0)
            popup.StopTimeWhileOpen();
    }
}
