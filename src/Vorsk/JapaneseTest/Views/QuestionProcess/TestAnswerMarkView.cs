using Japanese;
using TextTools;
using Tools;
using UITools;

// What a test screen shows once an answer was given.

/// <summary>Marks right and wrong answers with a sign of their own, for eyes that can't tell the colours apart.</summary>
public sealed class TestAnswerMarkView : BasicImage
{
    [Authored] private Sprite _right = null!;
    [Authored] private Sprite _wrong = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.CurrentQuestion.Subscribe(_ => SetEnable(false)).AddTo(this);
        testData.LastAnswer.Skip(1).WhereNotNull().Subscribe(Show).AddTo(this);
    }

    private void Show(TestAnswer answer)
    {
        SetSprite(answer.IsCorrect ? _right : _wrong);
        SetEnable(true);
    }
}
