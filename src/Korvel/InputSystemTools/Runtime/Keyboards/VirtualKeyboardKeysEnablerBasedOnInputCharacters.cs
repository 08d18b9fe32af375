namespace InputSystemTools;

/// <summary>Enables only the keys of its keyboard that are valid for the current text.</summary>
public sealed class VirtualKeyboardKeysEnablerBasedOnInputCharacters : Component
{
    [Authored] private int _minCharForValidation = 1;

    /// <summary>
    /// Allows submitting only when the text has reached the character limit; an empty text is still checked against the minimum
    /// length.
    /// </summary>
    [Authored] private bool _allowValidationOnCharLimitOnly;

    [Authored] private bool _refreshOnEnable = true;

    private VirtualKeyboardInputData _inputData = null!;
    private VirtualKeyboard _keyboard = null!;

    public void Refresh() => Refresh(_inputData.Value);

    protected override void OnCreated()
    {
        _inputData = this.GetAbove<VirtualKeyboardInputData>()!;
        _keyboard = this.Get<VirtualKeyboard>()!;
    }

    protected override void OnEnabled()
    {
        if (_refreshOnEnable)
            Refresh();
    }

    protected override void OnStarted() => _inputData.ValueProperty
        .CombineLatest(_inputData.IsCorrected, static (text, _) => text)
        .Subscribe(Refresh)
        .AddTo(this);

    private void Refresh(string text)
    {
        var count = text.AsSpan().Trim().Length;
        foreach (var key in _keyboard.GetKeys())
            key.Enable(IsUseful(key, count));
    }

    private bool IsUseful(KeyboardKey key, int count)
    {
        var limit = _inputData.CharLimit.Value;
        return key switch
        {
            KeyboardValidateKey => count >= (count > 0 && _allowValidationOnCharLimitOnly ? limit : _minCharForValidation),
            KeyboardCharKey character => character.Value != '\0' && (limit <= 0 || count < limit || _inputData.IsCorrected.Value),
            KeyboardDelKey => count > 0,
            _ => true,
        };
    }
}
