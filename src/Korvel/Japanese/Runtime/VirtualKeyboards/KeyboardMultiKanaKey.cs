using InputSystemTools;

namespace Japanese.VirtualKeyboards;

/// <summary>One cell of the cross. It types its kana if it is selected when the cross closes.</summary>
public sealed class KeyboardMultiKanaKey : KeyboardCharKey
{
    private const char NoChar = '\0';

    /// <summary>0 centre, 1 left, 2 above, 3 right, 4 below.</summary>
    [Authored] private int _index;

    private VirtualKeyboardKanaDataContainer _container = null!;
    private CanvasGroup _group = null!;

    public int Index => _index;

    protected override void OnCreated()
    {
        base.OnCreated();
        _group = this.Get<CanvasGroup>()!;
        _container = this.GetAbove<VirtualKeyboardKanaDataContainer>()!;
        _container.OnMultiKanaInputFinished
            .Where(_ => _container.MultiKanaKeySelectedIndex.Value == _index)
            .Subscribe(_ => ClickAction())
            .AddTo(this);
    }

    protected override void OnEnabled()
    {
        if (_container.LastKanaKeyLongPressed is not { } key)
            return;

        SetChar(JapaneseKanaKeyboardConstants.GetKana(key.Value, _index, _container.IsKatakana.Value));
        Enable(Value != NoChar);
        _group.Alpha = Value != NoChar ? 1 : 0;
    }
}
