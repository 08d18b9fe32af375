/*
 * Replaces a placeholder in a text with words for the player's current input, both formatters
 * leaving the wording to InputTextLibrary. The Contains check comes first, so the library is asked
 * only when the placeholder occurs.
 */
using InputSystemTools;
using Tools;

namespace InputTools;

/// <summary>Inserts the word for clicking or tapping.</summary>
public sealed class ClickTextFormatter : TextFormatter
{
    [Authored] private InputTextLibrary _library = null!;
    [Authored] private PlayerInputVariable _playerInput = null!;
    [Authored] private string _clickParameterKey = "#CLICK";

    public override string ProcessString(string text) =>
        text.Contains(_clickParameterKey) ? text.Replace(_clickParameterKey, _library.GetClickText(_playerInput.Value)) : text;
}

/// <summary>Inserts the control that performs an action on the current device.</summary>
public sealed class InputTextFormatter : TextFormatter
{
    [Authored] private string _parameterKey = null!;
    [Authored] private InputAction _inputAction = null!;
    [Authored] private PlayerInputVariable _playerInput = null!;
    [Authored] private InputTextLibrary _inputTextLibrary = null!;
    [Authored] private bool _clickIsAlsoPossible;

    public override string ProcessString(string text) =>
        text.Contains(_parameterKey) ? text.Replace(_parameterKey, GetInputString()) : text;

    /// <summary>
    /// Yields the click text instead of a press prompt when neither gamepad nor keyboard is
    /// enabled, or when the action has no control to show.
    /// </summary>
    private string GetInputString() =>
        _inputTextLibrary.GetCurrentClickOrPressedLocalizedInputText(_inputAction, _playerInput.Value, _clickIsAlsoPossible);
}
