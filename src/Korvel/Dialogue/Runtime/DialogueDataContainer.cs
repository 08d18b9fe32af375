using Tools;
using UIFlow;

namespace Dialogue;

/// <summary>
/// Walks through a dialogue: text after text, node after node, forth and back. What is said now stands in the
/// <see cref="GameTextDataContainer"/> beside it.
/// </summary>
public sealed class DialogueDataContainer : Component
{
    /// <summary>The node on which the last dialogue ended; none while somebody speaks.</summary>
    [Authored] private ReactiveDialogueNodeDataHolder _endDialogueData = null!;
    [Authored] private ReactiveDialogueNodeDataHolder _currentDialogueData = null!;

    private static readonly Observable<Unit> Over = Observable.Return(Unit.Default);

    private readonly Subject<Unit> _onDialogueFinished = new();
    private readonly Subject<(DialogueAnswer Answer, DialogueAnswerStatus Status)> _onDialogueAnswer = new();

    /// <summary>End nodes that have not been announced yet, the one that is being announced first.</summary>
    private readonly Queue<DialogueNodeData?> _endNodes = [];
    private GameTextDataContainer _gameTextData = null!;
    private UIScreen? _screen;
    private int _dialogueTextIndex;
    private int _dialogueNumber;
    private int _lastEndedNumber;

    /// <summary>None while nobody speaks.</summary>
    public ReadOnlyReactiveValue<DialogueNodeData?> CurrentDialogue => _currentDialogueData.Property;

    public Observable<Unit> OnDialogueFinished => _onDialogueFinished;

    /// <summary>Every answer, before it leads on.</summary>
    public Observable<(DialogueAnswer Answer, DialogueAnswerStatus Status)> OnDialogueAnswer => _onDialogueAnswer;

    /// <summary>True when the player went back to the current text, which is then shown whole.</summary>
    public bool IsPreviousText { get; private set; }

    /// <summary>True for the first text after the screen has opened.</summary>
    public bool IsFirstTextFromDialoguesSerie { get; private set; }

    public bool LastDialogueWasCanceled { get; private set; }

    public bool IsFirstTextFromDialogue => _dialogueTextIndex == 0;

    public bool IsCurrentTextLastForThisDialogue => Current == null || _dialogueTextIndex == Current.NText - 1;

    private DialogueNodeData? Current => _currentDialogueData.Value;

    /// <summary>Opens the screen on the node. The stream gives one value when the dialogue is over, whoever ended it.</summary>
    public Observable<Unit> StartDialogue(DialogueNodeData? dialogueNode, UIScreen screen)
    {
        if (dialogueNode == null)
            return Over;

        // Its screen was closed just now, and it hasn't noticed yet.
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

    /// <summary>Makes the node the current one, or ends the dialogue when it has nothing to say.</summary>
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

    /// <summary>Announces an answer with its judgement, which also decides where it leads.</summary>
    public void AnswerDialogue(DialogueAnswer answer, DialogueAnswerStatus status, bool goToNextDialogue)
    {
        _onDialogueAnswer.OnNext((answer, status));
        if (goToNextDialogue)
            GoToNextDialogueFromAnswer(answer, status);
    }

    public void GoToNextDialogueFromAnswer(DialogueAnswer answer, DialogueAnswerStatus status) =>
        SetDialogue(answer.GetNextDialogue(status), isPreviousDialogue: false, isFirstDialogue: false);

    /// <summary>Shows the next text. After the last one the first answer leads on; without answers the dialogue ends.</summary>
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

    /// <summary>Closes the screen and tells everybody. Who starts another dialogue on hearing it is not disturbed.</summary>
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

    /// <summary>A screen that somebody else closed takes its dialogue with it.</summary>
    private Observable<Unit> FollowScreen(UIScreen screen, int number)
    {
        var closed = new ReplaySubject<Unit>(1);
        screen.IsInStack.Where(static isInStack => !isInStack).Take(1).AsUnitObservable().Subscribe(closed.AsObserver()).AddTo(this);

        var over = closed.DelayFrames(1);
        over.Where(_ => number == _dialogueNumber && Current != null).Subscribe(_ => CancelDialogue()).AddTo(this);
        return over;
    }

    /// <summary>Whoever reacts to an end node by starting a dialogue changes it again; all others hear of the first one before.</summary>
    private void SetEndNode(DialogueNodeData? node)
    {
        _endNodes.Enqueue(node);
        if (_endNodes.Count > 1)
            return;

        for (; _endNodes.Count > 0; _endNodes.Dequeue())
            _endDialogueData.SetValue(_endNodes.Peek());
    }
}
