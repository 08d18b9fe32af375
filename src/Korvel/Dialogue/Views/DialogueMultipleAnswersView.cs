/*
 * Fills the authored slots with a node's answers in order and then publishes them, while the base
 * class decides when to show and hide.
 */
namespace Dialogue.Views;

/// <summary>Shows the answers of a node as buttons, one for each slot.</summary>
public sealed class DialogueMultipleAnswersView : DialogueAnswerView
{
    [Authored] private AnswerType _multipleChoiceType = null!;
    /// <summary>
    /// Needs at least as many slots as a node has answers; with four slots and three answers, the
    /// fourth is not activated.
    /// </summary>
    [Authored] private DialogueAnswerDataContainer[] _answerDataContainers = [];

    private readonly Subject<DialogueAnswer[]> _onAnswersDisplayed = new();

    public Observable<DialogueAnswer[]> OnAnswersDisplayed => _onAnswersDisplayed;

    protected override void Hide()
    {
        foreach (var slot in _answerDataContainers)
            slot.Object.SetActive(false);
    }

    protected override void Show(DialogueNodeData node, bool isSameText)
    {
        if (node.AnswerType != _multipleChoiceType)
            return;

        // Fetched once, because a randomizing node shuffles on each call and subscribers must get
        // the order shown in the slots.
        var answers = node.GetAnswers();
        for (var i = 0; i < answers.Length; i++)
        {
            _answerDataContainers[i].Object.SetActive(true);
            _answerDataContainers[i].SetValue(answers[i]);
        }

        _onAnswersDisplayed.OnNext(answers);
    }
}
