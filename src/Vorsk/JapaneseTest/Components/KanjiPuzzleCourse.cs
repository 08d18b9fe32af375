using Tools;

/// <summary>Runs the picture puzzle of the parent <see cref="TestDataContainer"/>, and fires when all pictures are matched.</summary>
public sealed class KanjiPuzzleCourse : BaseTrigger
{
    private TestDataContainer _runner = null!;

    public void Restart() => _runner.SetTest(_runner.Get<KanjiPuzzleTestSetter>()!.GenerateTest());

    protected override void OnStarted()
    {
        _runner = this.GetAbove<TestDataContainer>()!;
        _runner.CurrentQuestion.WhereNotNull().Select(static question => question.OnQuestionAnswered).Switch().DelayFrames(1).Subscribe(_ => GoOn()).AddTo(this);
    }

    private void GoOn()
    {
        if (_runner.CurrentTest.Value!.AreAllQuestionsAnswered())
            Trigger();
    }
}
