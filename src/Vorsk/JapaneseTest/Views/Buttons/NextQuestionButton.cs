/*
 * Clicking moves the test on through the TestDataContainer above this button, looked up once on
 * creation.
 */
using UITools;

public sealed class NextQuestionButton : BasicButton
{
    private TestDataContainer _testData = null!;

    public override void ClickAction() => _testData.GoToNextQuestion();

    protected override void OnCreated() => _testData = this.GetAbove<TestDataContainer>()!;
}
