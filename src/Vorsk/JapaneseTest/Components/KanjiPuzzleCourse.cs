using Tools;

/// <summary>
/// Guides the picture puzzle of the parent <see cref="TestDataContainer"/>: keeps the focus on an unmatched choice, and fires when all
/// pictures are matched.
/// </summary>
public sealed class KanjiPuzzleCourse : BaseTrigger
{
    private TestDataContainer _runner = null!;

    public void Restart()
    {
        _runner.SetTest(_runner.Get<KanjiPuzzleTestSetter>()!.GenerateTest());
        After.Frames(1).Subscribe(_ => FocusNextButton()).AddTo(this);
    }

    protected override void OnStarted()
    {
        _runner = this.GetAbove<TestDataContainer>()!;
        _runner.CurrentQuestion.WhereNotNull().Select(static question => question.OnQuestionAnswered).Switch().DelayFrames(1).Subscribe(_ => GoOn()).AddTo(this);
        FocusNextButton();
    }

    private void GoOn()
    {
        if (_runner.CurrentTest.Value!.AreAllQuestionsAnswered())
            Trigger();
        FocusNextButton();
    }

    private void FocusNextButton() => Focus.SelectByKeys(_runner.GetBelow<Button>()!.Object);
}
