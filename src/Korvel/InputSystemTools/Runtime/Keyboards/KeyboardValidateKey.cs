namespace InputSystemTools;

/// <summary>Submits the text.</summary>
public sealed class KeyboardValidateKey : KeyboardKey, IControlMapper
{
    [Authored] private InputAction _validateInput = null!;

    /// <summary>True on the shared <see cref="OnScreenVirtualKeyboard"/>. While that is open, other keyboards ignore the action.</summary>
    [Authored] private bool _isOnScreenKeyboardInput;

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
        if (!_validateInput.PressedThisFrame || !IsInteractable()
            || !_allowIfInputFieldIsActive && InputUtils.IsInputFieldActive()
            || !_isOnScreenKeyboardInput && InputUtils.IsOnScreenKeyboardActive())
            return;

        _validateInput.UseUp();
        TriggerAction();
    }
}
