/// <summary>Shows the next-question button when the answer requires it.</summary>
public sealed class NextQuestionButtonDisplayer : Component
{
    [Authored] private SceneObject _button = null!;

    public void Show(bool show) => _button.SetActive(show);

    protected override void OnCreated()
    {
        var testData = this.GetAbove<TestDataContainer>()!;
        // Runs for a null question too, so the button doesn't outlast the question it was shown
        // for.
        testData.CurrentQuestion.Subscribe(_ => Show(false)).AddTo(this);
        // Skip(1) drops the answer that LastAnswer already holds on subscription, which would
        // otherwise bring up the button for an old answer.
        testData.LastAnswer.Skip(1).Where(static answer => answer is { DisplayNextButton: true }).Subscribe(_ => Show(true)).AddTo(this);
    }
}
