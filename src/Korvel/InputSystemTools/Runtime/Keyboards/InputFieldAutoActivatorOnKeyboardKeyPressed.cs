namespace InputSystemTools;

/// <summary>Activates the text field on its object as soon as the player starts typing, including the first character.</summary>
public sealed class InputFieldAutoActivatorOnKeyboardKeyPressed : Component
{
    [Authored] private bool _onCharKeyPressed = true;
    [Authored] private bool _onDelKeyPressed = true;

    private TextField _inputField = null!;
    private long _enabledIn;

    protected override void OnCreated() => _inputField = this.Get<TextField>()!;

    /// <summary>Records the frame, so that the key that opened the screen is not typed into the field.</summary>
    protected override void OnEnabled()
    {
        _enabledIn = Time.Frame;
        if (_onCharKeyPressed)
            Focus.TypingTarget = _inputField;
    }

    protected override void OnDisabled()
    {
        if (Focus.TypingTarget == _inputField)
            Focus.TypingTarget = null;
    }

    protected override void OnUpdate()
    {
        if (_enabledIn == Time.Frame || InputUtils.IsInputFieldActive() || !_inputField.IsInteractable)
            return;

        if (_onDelKeyPressed && Input.Keyboard[Key.Backspace].PressedThisFrame)
            Activate(_inputField.Text.Length > 0 ? _inputField.Text[..^1] : "");
        else if (_onCharKeyPressed && InputUtils.TypedCharacter is var typed && char.IsLetterOrDigit(typed))
            Activate(_inputField.Text + typed);
    }

    private void Activate(string text)
    {
        _inputField.Activate();
        _inputField.Text = text;
        _inputField.CaretPosition = text.Length;
    }
}
