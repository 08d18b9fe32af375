using Tools;

// Puzzles show several questions of a test at once, each with its answers at places of the scene.

/// <summary>Answers the question above it with the text on its object. The runner does not go on.</summary>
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
