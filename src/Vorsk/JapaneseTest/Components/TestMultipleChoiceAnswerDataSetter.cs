using Tools;

/// <summary>Puts one of the question's choices into the text container on its object.</summary>
public sealed class TestMultipleChoiceAnswerDataSetter : Component
{
    [Authored] private int _index;

    private ReactiveStringDataContainer _data = null!;

    protected override void OnCreated() => _data = this.Get<ReactiveStringDataContainer>()!;

    protected override void OnStarted() => this.ListenAbove<TestQuestion>()
        .Subscribe(question => _data.SetValue((question?.Answer as MultipleChoiceAnswer)?.Choices.ElementAtOrDefault(_index)))
        .AddTo(this);
}
