/*
 * Enables the button only while the trimmed text reaches the minimum length, and on a click saves
 * the text trimmed in the same way.
 */
using SaveSystem;
using Tools;
using UITools;

/// <summary>Gives the character the name that was written, if it is long enough.</summary>
public sealed class CharacterNameValidationButton : BasicButton
{
    [Authored] private CharacterNameSavedDataHolder _savedData = null!;
    [Authored] private TextField _inputField = null!;
    [Authored] private IntDataHolder _minCharacterNameLength = null!;

    public override void ClickAction() => _savedData.ChangeName(_inputField.Text.Trim());

    /// <summary>
    /// With a minimum of 2, a single letter between two spaces counts as 1 and disables the button.
    /// </summary>
    public void OnValueChanged(string? input) => Enable(input != null && input.Trim().Length >= _minCharacterNameLength);

    protected override void OnEnabled()
    {
        // Judges the text already in the field, before any edit.
        OnValueChanged(_inputField.Text);
        _inputField.Changed.Subscribe(OnValueChanged).AddToEnabled(this);
    }
}
