/// <summary>Focuses the input field when a question starts, if that option is on.</summary>
public sealed class InputFieldAutoActivatorOnTestQuestionStarted : Component
{
    private TextField _inputField = null!;

    public bool ShouldBeActivated() => GameOptions.Instance.AutoSelectInputFieldForTests.Value;

    public void Activate() => _inputField.Activate();

    protected override void OnCreated() => _inputField = this.Get<TextField>()!;

    protected override void OnEnabled()
    {
        if (ShouldBeActivated())
            this.GetAbove<TestDataContainer>()!.CurrentQuestion.OncePerFrame().Subscribe(_ => Activate()).AddToEnabled(this);
    }
}
