namespace Japanese.VirtualKeyboards;

/// <summary>Converts romaji to kana as the player types, in the text field on its object or a parent.</summary>
public sealed class InputFieldRomajiToKanaConverter : Component
{
    private TextField _inputField = null!;
    private bool _convertToKatakana;

    /// <summary>Takes effect at the next change of the text.</summary>
    public void SetMode(bool isKatakana) => _convertToKatakana = isKatakana;

    public void ResetInput() => _inputField.Text = "";

    /// <summary>A text made only of kana, in either script, is left unchanged. Digits and signs, which no kana has, are left out.</summary>
    public string ConvertInput(string input)
    {
        if (input.IsKana())
            return input;

        var kana = _convertToKatakana ? input.ToKatakana() : input.ToHiragana();
        return string.Concat(kana.Where(char.IsLetter));
    }

    public void OnInputFieldValueChanged(string value) => _inputField.Text = ConvertInput(value);

    protected override void OnCreated() => _inputField = this.GetAbove<TextField>()!;

    /// <summary>Reads the field's current text, because an earlier subscriber may have changed it.</summary>
    protected override void OnEnabled() =>
        _inputField.Changed.Subscribe(_ => OnInputFieldValueChanged(_inputField.Text)).AddToEnabled(this);
}
