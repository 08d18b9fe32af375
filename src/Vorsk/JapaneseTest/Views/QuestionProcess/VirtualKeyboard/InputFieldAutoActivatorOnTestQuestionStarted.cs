using Japanese;
using Japanese.VirtualKeyboards;

// Prepare the text field on their object for each question.

/// <summary>Lets the player type at once, where the options want that.</summary>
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
