namespace InputSystemTools;

/// <summary>Activates the text field on its object as soon as the player starts typing, including the first character.</summary>
public sealed class InputFieldAutoActivatorOnKeyboardKeyPressed : Component
{
    [Authored] private bool _onCharKeyPressed = true;
    [Authored] private bool _onDelKeyPressed = true;

    private TextField _inputField = null!;

    protected override void OnCreated() => _inputField = this.Get<TextField>()!;

    protected override void OnEnabled()
    {
        if (_onCharKeyPressed)
            Focus.TypingTargets.Add(_inputField);
    }

    protected override void OnDisabled() => Focus.TypingTargets.Remove(_inputField);

    protected override void OnUpdate()
    {
        if (InputUtils.IsInputFieldActive() || !_inputField.IsInteractable)
            return;

        foreach (var stroke in Input.Typed)
            if (stroke.IsText && (stroke.IsCharacter ? _onCharKeyPressed && Writes(stroke.Character) : _onDelKeyPressed && stroke.Key == Key.Backspace))
            {
                _inputField.Activate();
                _inputField.TakeTyping();
                return;
            }
    }

    /// <summary>In romaji, - is ー, and ' ends an ん before a vowel.</summary>
    private static bool Writes(char character) => char.IsLetterOrDigit(character) || character is '-' or '\'';
}
