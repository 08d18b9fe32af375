using Tools;

// Puzzles show several questions of a test at once, each with its answers at places of the scene.

/// <summary>Gives one of the choices of a question to the text holder on its object.</summary>
public sealed class TestMultipleChoiceAnswerDataSetter : Component
{
    [Authored] private int _index;

    private ReactiveStringDataContainer _data = null!;

    protected override void OnCreated() => _data = this.Get<ReactiveStringDataContainer>()!;

    protected override void OnStarted() => this.GetAbove<TestQuestionDataContainer>()!.Property
        .Subscribe(question => _data.SetValue((question?.Answer as MultipleChoiceAnswer)?.Choices.ElementAtOrDefault(_index)))
        .AddTo(this);
}
