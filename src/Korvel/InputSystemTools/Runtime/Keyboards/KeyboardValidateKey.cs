/*
 * Submits the text of the input data above it, on click or when the bound action is pressed within
 * reach.
 */
namespace InputSystemTools;

/// <summary>Submits the text.</summary>
public sealed class KeyboardValidateKey : KeyboardKey, IControlMapper
{
    [Authored] private InputAction _validateInput = null!;

    [Authored] private bool _allowIfInputFieldIsActive;

    private VirtualKeyboardInputData _inputData = null!;

    public InputAction ActionRef => _validateInput;

    public override void KeyAction() => _inputData.ValidateInput();

    protected override void OnCreated()
    {
        base.OnCreated();
        _inputData = this.GetAbove<VirtualKeyboardInputData>()!;
        _validateInput.Enable();
    }

    protected override void OnLateUpdate()
    {
        if (!_validateInput.PressedThisFrame || !IsWithinReach() || !_allowIfInputFieldIsActive && InputUtils.IsInputFieldActive())
            return;

        // Reached only when the key will act, so a rejected press is not used up here.
        _validateInput.UseUp();
        TriggerAction();
    }
}
