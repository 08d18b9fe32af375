using TextTools;

/// <summary>Shows the number of the current question and the total.</summary>
public sealed class TestProgressCountText : BasicText
{
    protected override void OnStarted()
    {
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.CurrentQuestion.Subscribe(_ => Show(testData.CurrentTest.Value)).AddTo(this);
    }

    private void Show(LanguageTest? test) =>
        SetText(test == null ? "" : $"{Math.Min(test.GetUniqueQuestionFinishedCount() + 1, test.TotalQuestions)}/{test.TotalQuestions}");
}
