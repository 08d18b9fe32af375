/// <summary>Distributes the test's questions over its containers, for puzzles that show several questions at once.</summary>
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
