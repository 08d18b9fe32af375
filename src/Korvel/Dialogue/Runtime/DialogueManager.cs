using Tools;
using UIFlow;

namespace Dialogue;

/// <summary>Starts every dialogue, both info texts and conversations, so that only one runs at a time.</summary>
public sealed class DialogueManager : Singleton<DialogueManager>
{
    /// <summary>The speaker's name and portrait.</summary>
    [Authored] private ReactiveStringDataContainer _objectNameData = null!;
    [Authored] private ReactiveSpriteDataContainer _portraitData = null!;
    [Authored] private UIScreen _infoDialogueScreen = null!;
    [Authored] private UIScreen _interactiveDialogueScreen = null!;

    private readonly Subject<Unit> _onInfoDialogueStarted = new();
    private readonly Subject<Unit> _onInfoDialogueFinished = new();
    private DialogueDataContainer _dialogueData = null!;

    public Observable<Unit> OnInfoDialogueStarted => _onInfoDialogueStarted;

    public Observable<Unit> OnInfoDialogueFinished => _onInfoDialogueFinished;

    public bool IsDialogueRunning => _infoDialogueScreen.IsInStack.Value || _interactiveDialogueScreen.IsInStack.Value;

    public bool LastDialogueCanceled => _dialogueData.LastDialogueWasCanceled;

    public Observable<Unit> DisplayTextInfoObservable(GameText text) => DisplayTextInfoObservable([text]);

    /// <summary>
    /// Emits once when the player has read or closed the texts. Completes without a value if another dialogue is running.
    /// </summary>
    public Observable<Unit> DisplayTextInfoObservable(GameText[] texts)
    {
        if (IsDialogueRunning)
            return Observable.Empty<Unit>();

        _onInfoDialogueStarted.OnNext(Unit.Default);
        var over = _dialogueData.StartDialogue(DialogueNodeData.FromGameTexts(texts), _infoDialogueScreen);
        over.Subscribe(static _ => { }, _ => _onInfoDialogueFinished.OnNext(Unit.Default)).AddTo(this);
        return over;
    }

    public void DisplayTextInfo(GameText[] texts) => DisplayTextInfoObservable(texts);

    /// <summary>Emits once when the dialogue ends. Completes without a value if another dialogue is running.</summary>
    public Observable<Unit> StartInteractiveDialogueObservable(DialogueNodeData? dialogue, Sprite? portrait, GameText? interactableName)
    {
        if (IsDialogueRunning)
            return Observable.Empty<Unit>();

        _portraitData.SetValue(portrait);
        _objectNameData.SetValue(interactableName?.ToString() ?? "");
        return _dialogueData.StartDialogue(dialogue, _interactiveDialogueScreen);
    }

    public void CancelDialogue()
    {
        if (IsDialogueRunning)
            _dialogueData.CancelDialogue();
    }

    protected override void OnRegistered() => _dialogueData = this.Get<DialogueDataContainer>()!;
}
