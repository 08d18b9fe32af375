using Tools;
using UIFlow;

namespace Dialogue;

/// <summary>
/// Where every dialogue begins, so that only one runs at a time: what signs and things tell, and what people say.
/// </summary>
public sealed class DialogueManager : Singleton<DialogueManager>
{
    /// <summary>The name and the picture of who speaks.</summary>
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

    /// <summary>Gives one value when the player has read the texts, and none when another dialogue keeps them from being shown.</summary>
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

    /// <summary>Gives one value when the dialogue is over, and none when another one keeps it from beginning.</summary>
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
