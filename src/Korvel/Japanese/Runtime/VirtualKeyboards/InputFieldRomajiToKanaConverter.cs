namespace Japanese.VirtualKeyboards;

/// <summary>Turns what the player types in romaji into kana, letter by letter, in the text field at or above its object.</summary>
public sealed class InputFieldRomajiToKanaConverter : Component
{
    private TextField _inputField = null!;
    private bool _convertToKatakana;

    /// <summary>Counts from the next change of the text on.</summary>
    public void SetMode(bool isKatakana) => _convertToKatakana = isKatakana;

    public void ResetInput() => _inputField.Text = "";

    /// <summary>Kana of either script stay as long as nothing else is among them.</summary>
    public string ConvertInput(string input)
    {
        if (input.IsKana())
            return input;

        return _convertToKatakana ? input.ToKatakana() : input.ToHiragana();
    }

    public void OnInputFieldValueChanged(string value) => _inputField.Text = ConvertInput(value);

    protected override void OnCreated() => _inputField = this.GetAbove<TextField>()!;

    /// <summary>Others who heard of the change may have written something else by now.</summary>
    protected override void OnEnabled() =>
        _inputField.Changed.Subscribe(_ => OnInputFieldValueChanged(_inputField.Text)).AddToEnabled(this);
}
