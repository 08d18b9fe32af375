/*
 * Keeps the toggle and the container's script in step in both directions. A change from either
 * side reaches _isKatakana through SetEnabled, and Switch then restyles both labels and writes the
 * value to the container. This round trip relies on equal values not being emitted again.
 */
using UITools;

namespace Japanese.VirtualKeyboards;

/// <summary>Switches a kana keyboard between hiragana and katakana, and reflects changes of script made elsewhere.</summary>
public sealed class KeyboardSwitchHiraganaKatakanaToggleKey : ReactiveToggle
{
    [Authored] private Label _hiraganaText = null!;
    [Authored] private Label _katakanaText = null!;
    [Authored] private Color _selectedColor;
    [Authored] private Color _normalColor;

    private readonly ReactiveValue<bool> _isKatakana = new();
    private VirtualKeyboardKanaDataContainer _container = null!;

    protected override ReadOnlyReactiveValue<bool> EnableProperty => _isKatakana;

    protected override void SetEnabled(bool isEnabled) => _isKatakana.Value = isEnabled;

    protected override void OnCreated()
    {
        base.OnCreated();
        _container = this.GetAbove<VirtualKeyboardKanaDataContainer>()!;
        // Subscribed before Switch, so that the container's script is taken over before the
        // initial false here can overwrite it.
        _container.IsKatakana.Subscribe(SetEnabled).AddTo(this);
        _isKatakana.Subscribe(Switch).AddTo(this);
    }

    private void Switch(bool isKatakana)
    {
        Show(_hiraganaText, !isKatakana);
        Show(_katakanaText, isKatakana);
        _container.SetIsKatakana(isKatakana);
    }

    private void Show(Label label, bool isSelected)
    {
        label.Color = isSelected ? _selectedColor : _normalColor;
        label.FontStyle = isSelected ? FontStyle.Bold : FontStyle.Normal;
    }
}
