using Tools;
using UIFlow;

namespace Dialogue;

/// <summary>
/// Steps forwards and backwards through the texts and nodes of a dialogue. The current text is published in the
/// <see cref="GameTextDataContainer"/> on the same object.
/// </summary>
public sealed class DialogueDataContainer : Component
{
    /// <summary>The node on which the last dialogue ended; null while a dialogue runs.</summary>
    [Authored] private ReactiveDialogueNodeDataHolder _endDialogueData = null!;
    [Authored] private ReactiveDialogueNodeDataHolder _currentDialogueData = null!;

    private static readonly Observable<Unit> Over = Observable.Return(Unit.Default);

    private readonly Subject<Unit> _onDialogueFinished = new();
    private readonly Subject<(DialogueAnswer Answer, DialogueAnswerStatus Status)> _onDialogueAnswer = new();

    /// <summary>End nodes waiting to be published; the first is the one being published now.</summary>
    private readonly Queue<DialogueNodeData?> _endNodes = [];
    private GameTextDataContainer _gameTextData = null!;
    private UIScreen? _screen;
    private int _dialogueTextIndex;
    private int _dialogueNumber;
    private int _lastEndedNumber;

    /// <summary>Null while no dialogue runs.</summary>
    public ReadOnlyReactiveValue<DialogueNodeData?> CurrentDialogue => _currentDialogueData.Property;

    public Observable<Unit> OnDialogueFinished => _onDialogueFinished;

    /// <summary>Emits each answer before the dialogue moves on.</summary>
    public Observable<(DialogueAnswer Answer, DialogueAnswerStatus Status)> OnDialogueAnswer => _onDialogueAnswer;

    /// <summary>True when the player went back to the current text, which is then shown whole.</summary>
    public bool IsPreviousText { get; private set; }

    /// <summary>True for the first text after the screen has opened.</summary>
    public bool IsFirstTextFromDialoguesSerie { get; private set; }

    public bool LastDialogueWasCanceled { get; private set; }

    public bool IsFirstTextFromDialogue => _dialogueTextIndex == 0;

    public bool IsCurrentTextLastForThisDialogue => Current == null || _dialogueTextIndex == Current.NText - 1;

    private DialogueNodeData? Current => _currentDialogueData.Value;

    /// <summary>Opens the screen and starts at the node. The stream emits once when the dialogue ends, for any reason.</summary>
    public Observable<Unit> StartDialogue(DialogueNodeData? dialogueNode, UIScreen screen)
    {
        if (dialogueNode == null)
            return Over;

        // The previous dialogue's screen has just been closed, but that dialogue has not been ended yet.
        if (Current != null && _lastEndedNumber != _dialogueNumber && _screen is { IsInStack.Value: false })
            CancelDialogue();

        _screen = screen;
        var number = ++_dialogueNumber;
        if (dialogueNode.NText > 0)
            screen.Open();
        LastDialogueWasCanceled = false;
        SetDialogue(dialogueNode, isPreviousDialogue: false, isFirstDialogue: true);
        return dialogueNode.NText > 0 ? FollowScreen(screen, number) : Over;
    }

    /// <summary>Makes the node current, or ends the dialogue if the node is null or has no text.</summary>
    public void SetDialogue(DialogueNodeData? dialogueNode, bool isPreviousDialogue, bool isFirstDialogue)
    {
        if (dialogueNode is not { NText: > 0 })
        {
            if (dialogueNode != null)
                _currentDialogueData.SetValue(dialogueNode);
            EndDialogue(notify: true, canceled: false);
            return;
        }

        IsFirstTextFromDialoguesSerie = isFirstDialogue;
        SetEndNode(null);
        IsPreviousText = isPreviousDialogue;
        _dialogueTextIndex = isPreviousDialogue ? dialogueNode.NText - 1 : 0;
        _currentDialogueData.SetValue(dialogueNode, forceNotify: true);
        ShowText(dialogueNode);
    }

    /// <summary>Emits an answer with its status, which also selects the next node.</summary>
    public void AnswerDialogue(DialogueAnswer answer, DialogueAnswerStatus status, bool goToNextDialogue)
    {
        _onDialogueAnswer.OnNext((answer, status));
        if (goToNextDialogue)
            GoToNextDialogueFromAnswer(answer, status);
    }

    public void GoToNextDialogueFromAnswer(DialogueAnswer answer, DialogueAnswerStatus status) =>
        SetDialogue(answer.GetNextDialogue(status), isPreviousDialogue: false, isFirstDialogue: false);

    /// <summary>Shows the next text. After the last one it follows the first answer, or ends the dialogue if there is none.</summary>
    public void ContinueOrEndDialogue()
    {
        IsPreviousText = false;
        IsFirstTextFromDialoguesSerie = false;
        _dialogueTextIndex++;
        if (Current is not { } node)
            return;

        if (_dialogueTextIndex < node.NText)
            ShowText(node);
        else if (node.NAnswers > 0)
            GoToNextDialogueFromAnswer(node.GetAnswers()[0], DialogueAnswerStatus.Default);
        else
            EndDialogue(notify: true, canceled: false);
    }

    /// <summary>False when the current text is the first of its node.</summary>
    public bool GoToPreviousTextOfCurrentDialogue()
    {
        if (IsFirstTextFromDialogue || Current is not { } node)
            return false;

        IsPreviousText = true;
        IsFirstTextFromDialoguesSerie = false;
        _dialogueTextIndex--;
        ShowText(node);
        return true;
    }

    public void CancelDialogue() => EndDialogue(notify: true, canceled: true);

    /// <summary>Closes the screen and notifies subscribers. A subscriber can safely start another dialogue.</summary>
    public void EndDialogue(bool notify, bool canceled)
    {
        var (node, number) = (Current, _dialogueNumber);
        _lastEndedNumber = number;
        LastDialogueWasCanceled = canceled;
        if (_screen is { IsInStack.Value: true })
            _screen.Close();

        if (notify)
        {
            _onDialogueFinished.OnNext(Unit.Default);
            SetEndNode(node);
        }

        if (number == _dialogueNumber)
            _currentDialogueData.SetValue(null);
    }

    protected override void OnCreated()
    {
        _currentDialogueData.SetValue(null);
        _gameTextData = this.Get<GameTextDataContainer>()!;
    }

    private void ShowText(DialogueNodeData node) => _gameTextData.SetValue(node.GetText(_dialogueTextIndex), forceNotify: true);

    /// <summary>Ends the dialogue if other code closes its screen.</summary>
    private Observable<Unit> FollowScreen(UIScreen screen, int number)
    {
        var closed = new ReplaySubject<Unit>(1);
        screen.IsInStack.Where(static isInStack => !isInStack).Take(1).AsUnitObservable().Subscribe(closed.AsObserver()).AddTo(this);

        var over = closed.DelayFrames(1);
        over.Where(_ => number == _dialogueNumber && Current != null).Subscribe(_ => CancelDialogue()).AddTo(this);
        return over;
    }

    /// <summary>Queues the change, so that if a subscriber starts another dialogue, all subscribers still receive the end nodes in order.</summary>
    private void SetEndNode(DialogueNodeData? node)
    {
        _endNodes.Enqueue(node);
        if (_endNodes.Count > 1)
            return;

        for (; _endNodes.Count > 0; _endNodes.Dequeue())
            _endDialogueData.SetValue(_endNodes.Peek());
    }
}
