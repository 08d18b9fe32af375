/*
 * Adds one character to the VirtualKeyboardInputData found above it. OnLateUpdate lets a matching
 * character from a physical keyboard trigger the same key, and SetChar changes the character and
 * its label together.
 */
using Tools;

namespace InputSystemTools;

/// <summary>A key that types one character.</summary>
public class KeyboardCharKey : KeyboardKey
{
    [Authored] private char _c;

    /// <summary>Prevents the physical keyboard from pressing this key.</summary>
    [Authored] private bool _preventKeyboardMapping;

    /// <summary>Leaves the label as it is.</summary>
    [Authored] private bool _dontSynchronizeTextView;

    [Authored] private Label? _text;

    protected VirtualKeyboardInputData _inputData = null!;

    /// <summary>The character that the key types.</summary>
    public virtual char Value => _c;

    /// <summary>
    /// Searched for on first use, inactive children included, so SetChar can run before OnStarted.
    /// A key without a label yields null, which callers must handle.
    /// </summary>
    public Label? Text => _text ??= this.GetBelow<Label>(includeInactive: true);

    public void RefreshView()
    {
        if (!_dontSynchronizeTextView && Text is { } label)
            label.Text = RichText.Literal(Value.ToString());
    }

    public void SetChar(char c)
    {
        _c = c;
        RefreshView();
    }

    public void SetAlpha(float alpha)
    {
        if (Text is { } label)
            label.Color = label.Color.ChangeAlpha(alpha);
    }

    public void ToUpperCase() => SetChar(char.ToUpperInvariant(_c));

    public void ToLowerCase() => SetChar(char.ToLowerInvariant(_c));

    public bool AllowPhysicalSupport() => _inputData.AllowPhysicalKeyboardSupport && !_preventKeyboardMapping;

    public override void KeyAction() => CharPressAction();

    protected void CharPressAction() => _inputData.ProcessCharInput(Value);

    protected override void OnCreated()
    {
        // The base call finds the Keyboard that ClickAction notifies after the action.
        base.OnCreated();
        _inputData = this.GetAbove<VirtualKeyboardInputData>()!;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        RefreshView();
    }

    protected override void OnLateUpdate()
    {
        // Both sides are lowercased, so a typed 'a' also matches a key holding 'A', and KeyAction
        // then adds the key's own Value, not the typed character.
        if (InputUtils.TypedCharacter is not '\0' and var typed && char.ToLowerInvariant(typed) == char.ToLowerInvariant(_c)
            && AllowPhysicalSupport() && IsWithinReach() && !InputUtils.IsInputFieldActive())
            TriggerAction();
    }
}
