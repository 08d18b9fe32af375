/// <summary>Shows on one part of the screen whether an answer was right.</summary>
public abstract class TestAnswerFeedbackView<T> : Component where T : QuestionAnswer
{
    protected TestDataContainer _data = null!;

    protected override void OnCreated()
    {
        _data = this.GetAbove<TestDataContainer>()!;
        // The question present at creation causes no reset, so a view that needs a clean start
        // must reset itself. Questions with another kind of answer leave the view as it is.
        _data.CurrentQuestion.Skip(1).Where(static question => question?.Answer is T).Subscribe(_ => ResetFeedbackView()).AddTo(this);
        _data.LastAnswer.Skip(1).WhereNotNull().Subscribe(Display).AddTo(this);
    }

    protected abstract void ResetFeedbackView();

    protected abstract void DisplayFeedbackView(bool isCorrect, string answer, TestQuestion question);

    private void Display(TestAnswer answer)
    {
        // Reads the question when the answer arrives, so the answer must be published while its
        // question is still the current one.
        if (_data.CurrentQuestion.Value is { Answer: T } question)
            DisplayFeedbackView(answer.IsCorrect, answer.Answer ?? "", question);
    }
}
