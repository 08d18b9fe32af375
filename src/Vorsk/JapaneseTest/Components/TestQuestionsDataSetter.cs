using Tools;

// Puzzles show several questions of a test at once, each with its answers at places of the scene.

/// <summary>Gives the questions of the test to as many holders.</summary>
public sealed class TestQuestionsDataSetter : Component
{
    [Authored] private TestQuestionDataContainer[] _questionDataContainers = [];

    protected override void OnStarted() => this.Get<TestDataContainer>()!.CurrentTest
        .Subscribe(test =>
        {
            for (var i = 0; i < Math.Min(test?.TotalQuestions ?? 0, _questionDataContainers.Length); i++)
                _questionDataContainers[i].SetValue(test!.GetQuestion(i));
        })
        .AddTo(this);
}
