namespace Dialogue.Views;

/// <summary>
/// Shows the answers of a node as buttons, one for each slot. The player can't take one before there was time to read them, because
/// whoever hurries through a text still presses the same key.
/// </summary>
public sealed class DialogueMultipleAnswersView : DialogueAnswerView
{
    private const double SecondsToRead = 0.5;

    [Authored] private AnswerType _multipleChoiceType = null!;
    [Authored] private DialogueAnswerDataContainer[] _answerDataContainers = [];

    private readonly Subject<DialogueAnswer[]> _onAnswersDisplayed = new();

    private CanvasGroup? _group;

    public Observable<DialogueAnswer[]> OnAnswersDisplayed => _onAnswersDisplayed;

    private CanvasGroup Group => _group ??= this.Get<CanvasGroup>()!;

    protected override void Hide()
    {
        StopRoutines();
        foreach (var slot in _answerDataContainers)
            slot.Object.SetActive(false);
    }

    protected override void Show(DialogueNodeData node, bool isSameText)
    {
        if (node.AnswerType != _multipleChoiceType)
            return;

        var answers = node.GetAnswers();
        for (var i = 0; i < answers.Length; i++)
        {
            _answerDataContainers[i].Object.SetActive(true);
            _answerDataContainers[i].SetValue(answers[i]);
        }

        StopRoutines();
        StartRoutine(OfferAnswers());
        _onAnswersDisplayed.OnNext(answers);
    }

    private IEnumerator<Wait> OfferAnswers()
    {
        Group.Interactable = false;
        var readable = Time.Unscaled + SecondsToRead;
        do
            yield return Wait.Frame;
        while (Time.Unscaled < readable || Pointer.Primary.IsPressed);

        Group.Interactable = true;
        Focus.Select(_answerDataContainers[0].Object);
    }
}
