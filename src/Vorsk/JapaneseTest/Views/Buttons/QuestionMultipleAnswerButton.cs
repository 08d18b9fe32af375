/*
 * Holds one choice of a multiple-choice question and submits its text when clicked. Init loads the
 * choice and enables the button. The next non-null answer disables it, whichever button gave that
 * answer.
 */
using UITools;

/// <summary>Answers the question with this button's choice.</summary>
public sealed class QuestionMultipleAnswerButton : BasicButton
{
    [Authored] private Label _text = null!;

    private TestDataContainer _dataHolder = null!;

    public string Answer { get; private set; } = "";

    public bool HasCorrectAnswer { get; private set; }

    /// <summary>
    /// The index is the position among the answer's choices, not the button's place on screen:
    /// MultipleChoiceAnswerView passes shuffled indexes.
    /// </summary>
    public void Init(MultipleChoiceAnswer answer, int index)
    {
        Answer = answer.GetChoice(index);
        HasCorrectAnswer = answer.IsCorrect(index);
        _text.Text = Answer;
        Enable();
    }

    public override void ClickAction() => _dataHolder.AnswerCurrentQuestion(Answer, waitBeforeGoingToNextQuestion: false);

    protected override void OnCreated()
    {
        _dataHolder = this.GetAbove<TestDataContainer>()!;
        _dataHolder.LastAnswer.Skip(1).WhereNotNull().Subscribe(_ => Disable()).AddTo(this);
    }
}
