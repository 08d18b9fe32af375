/*
 * Hides its image whenever the question changes and shows it again with each new answer, whether
 * or not DisplayResult is set.
 */
using UITools;

/// <summary>Marks correct and wrong answers with different icons, for colour-blind players.</summary>
public sealed class TestAnswerMarkView : BasicImage
{
    [Authored] private Sprite _right = null!;
    [Authored] private Sprite _wrong = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        var testData = this.GetAbove<TestDataContainer>()!;
        // Not skipping the first value hides the mark from creation on.
        testData.CurrentQuestion.Subscribe(_ => SetEnable(false)).AddTo(this);
        testData.LastAnswer.Skip(1).WhereNotNull().Subscribe(Show).AddTo(this);
    }

    private void Show(TestAnswer answer)
    {
        SetSprite(answer.IsCorrect ? _right : _wrong);
        SetEnable(true);
    }
}
