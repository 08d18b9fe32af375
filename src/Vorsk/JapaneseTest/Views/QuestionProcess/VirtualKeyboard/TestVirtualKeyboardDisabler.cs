using InputSystemTools;

/// <summary>Disables the keyboard on its object after each answer, until the next question.</summary>
public sealed class TestVirtualKeyboardDisabler : Component
{
    protected override void OnStarted()
    {
        var keyboard = this.Get<VirtualKeyboard>()!;
        this.GetAbove<TestDataContainer>()!.LastAnswer.Skip(1).Subscribe(_ => keyboard.Disable()).AddTo(this);
    }
}
