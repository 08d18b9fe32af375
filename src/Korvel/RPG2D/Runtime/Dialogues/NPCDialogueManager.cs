using Dialogue;
using Tools;

namespace RPG2D;

/// <summary>Starts dialogues with NPCs, and tracks the current speaker.</summary>
public sealed class NPCDialogueManager : Singleton<NPCDialogueManager>
{
    private static Subject<(NPCData Npc, DialogueNodeData? Node)> _onDialogueStarted = new();
    private static Subject<(NPCData Npc, bool Canceled)> _onDialogueFinished = new();

    private NPCReactiveDataContainer _npcData = null!;
    private DialogueManager _dialogueManager = null!;
    private DialogueDataContainer _dialogueData = null!;
    private int _dialogueNumber;

    static NPCDialogueManager() => Engine.OnReset(() => (_onDialogueStarted, _onDialogueFinished) = (new(), new()));

    public static Observable<(NPCData Npc, DialogueNodeData? Node)> OnDialogueStarted => _onDialogueStarted;

    public static Observable<(NPCData Npc, bool Canceled)> OnDialogueFinished => _onDialogueFinished;

    public bool IsDialogueRunning => _dialogueManager.IsDialogueRunning;

    public NPCData? CurrentNPC => _npcData.Value;

    /// <summary>
    /// Starts the dialogue immediately, whether or not the result is subscribed. The stream emits once: true after the dialogue,
    /// false if it was cancelled or another one was running.
    /// </summary>
    public Observable<bool> StartNPCDialogueObservable(DialogueNodeData? dialogue, NPCData npc)
    {
        if (IsDialogueRunning)
            return Observable.Return(false);

        var number = ++_dialogueNumber;
        _npcData.SetValue(npc, forceNotify: true);
        _onDialogueStarted.OnNext((npc, dialogue));

        var over = new ReplaySubject<bool>(1);
        var dialogueOver = _dialogueManager.StartInteractiveDialogueObservable(dialogue, portrait: null, npc.Name);
        // Record the outcome now: another dialogue may start before the screen has closed.
        var canceled = false;
        var ending = _dialogueData.OnDialogueFinished.Take(1).Subscribe(_ => canceled = _dialogueManager.LastDialogueCanceled).AddTo(this);
        dialogueOver.Take(1).Subscribe(static _ => { }, _ =>
        {
            ending.Dispose();
            if (number == _dialogueNumber)
                _npcData.SetValue(null);
            _onDialogueFinished.OnNext((npc, canceled));
            over.OnNext(!canceled);
            over.OnCompleted();
        }).AddTo(this);
        return over;
    }

    public void StartDialogueWithNPC(DialogueNodeData? dialogue, NPCData npc) => StartNPCDialogueObservable(dialogue, npc);

    /// <summary>Continues the running dialogue with another node.</summary>
    public void ContinueCurrentDialogueWith(DialogueNodeData? dialogue)
    {
        if (IsDialogueRunning)
            _dialogueData.SetDialogue(dialogue, isPreviousDialogue: false, isFirstDialogue: false);
    }

    public void StopDialogue() => _dialogueManager.CancelDialogue();

    protected override void OnRegistered()
    {
        _npcData = this.Get<NPCReactiveDataContainer>()!;
        _dialogueManager = this.Get<DialogueManager>()!;
        _dialogueData = this.Get<DialogueDataContainer>()!;
    }
}
