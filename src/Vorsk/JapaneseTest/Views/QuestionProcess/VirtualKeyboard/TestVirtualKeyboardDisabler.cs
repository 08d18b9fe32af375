using InputSystemTools;

/// <summary>Lets the keyboard on its object rest after each answer. The next question wakes it.</summary>
public sealed class TestVirtualKeyboardDisabler : Component
{
    protected override void OnStarted()
    {
        var keyboard = this.Get<VirtualKeyboard>()!;
        this.GetAbove<TestDataContainer>()!.LastAnswer.Skip(1).Subscribe(_ => keyboard.Disable()).AddTo(this);
    }
}
