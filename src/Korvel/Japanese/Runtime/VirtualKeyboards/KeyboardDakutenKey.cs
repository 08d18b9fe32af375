using InputSystemTools;

namespace Japanese.VirtualKeyboards;

/// <summary>Cycles the last kana through its forms with ゛ and ゜, its small form and its plain form.</summary>
public sealed class KeyboardDakutenKey : KeyboardKey
{
    private VirtualKeyboardInputData _inputData = null!;
    private int _successiveDakutenCount;
    private char _lastKanaWithoutDakuten;
    private char _lastForm;

    public override void KeyAction()
    {
        if (_inputData.Value.Length == 0)
            return;

        // Another keyboard may have changed the text since the last press.
        if (Keyboard.LastKeyPressed is KeyboardDakutenKey && _inputData.GetLastChar() == _lastForm)
            _successiveDakutenCount++;
        else
            (_successiveDakutenCount, _lastKanaWithoutDakuten) = (0, _inputData.GetLastChar());

        if (JapaneseConstants.GetRelatedDakuten(_lastKanaWithoutDakuten) is not { } forms)
            return;

        var step = _successiveDakutenCount % (forms.Length + 1);
        _lastForm = step < forms.Length ? forms[step] : _lastKanaWithoutDakuten;
        _inputData.ReplaceLastChar(_lastForm);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _inputData = this.GetAbove<VirtualKeyboardInputData>()!;
    }

    protected override void OnEnabled() => (_successiveDakutenCount, _lastKanaWithoutDakuten) = (0, '\0');
}
