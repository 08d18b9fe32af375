using Tools;

/// <summary>Answers the parent container's question with the text on its object, without advancing the test.</summary>
public sealed class TextQuestionAnswerer : Component, ITriggerable
{
    private TestQuestionDataContainer _testQuestionData = null!;
    private TestDataContainer _testData = null!;

    public void Trigger(SceneObject? source = null)
    {
        if (_testQuestionData.Value is not { } question)
            return;

        _testData.SetQuestion(question);
        question.AnswerQuestion(this.Get<ReactiveStringDataContainer>()!.Value);
    }

    protected override void OnCreated()
    {
        _testQuestionData = this.GetAbove<TestQuestionDataContainer>()!;
        _testData = this.GetAbove<TestDataContainer>()!;
    }
}
