/*
 * Appends a space to the input data above it, also when the physical space bar goes down, provided
 * that the data allows this and no input field is active.
 */
namespace InputSystemTools;

public sealed class KeyboardSpaceKey : KeyboardKey
{
    private VirtualKeyboardInputData _inputData = null!;

    public override void KeyAction() => _inputData.AppendSpace();

    protected override void OnCreated()
    {
        base.OnCreated();
        _inputData = this.GetAbove<VirtualKeyboardInputData>()!;
    }

    protected override void OnLateUpdate()
    {
        if (Input.Keyboard[Key.Space].PressedThisFrame && _inputData.AllowPhysicalKeyboardSupport
            && IsWithinReach() && !InputUtils.IsInputFieldActive())
            TriggerAction();
    }
}
