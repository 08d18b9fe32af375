using InputSystemTools;
using UITools;

namespace Japanese.VirtualKeyboards;

/// <summary>The cross of kana around the held key. The other kana keys are disabled while it is open.</summary>
public sealed class KeyboardMultiKanaView : WidgetWithContent
{
    /// <summary>Moved onto the held key; its pivot is the centre of the cross.</summary>
    [Authored] private RectTransform _grid = null!;

    private VirtualKeyboard _keyboard = null!;

    protected override void OnCreated()
    {
        _keyboard = this.GetAbove<VirtualKeyboard>()!;
        var container = this.GetAbove<VirtualKeyboardKanaDataContainer>()!;
        container.OnKanaKeyLongPressed.Subscribe(ShowAround).AddTo(this);
        container.OnMultiKanaInputFinished.Where(_ => IsShown()).Subscribe(_ => Show(false)).AddTo(this);
        Show(false);
    }

    protected override void OnShow() => _keyboard.DisableKeysOfType<KeyboardKanaKey>();

    protected override void OnHide() => _keyboard.EnableKeysOfType<KeyboardKanaKey>();

    private void ShowAround(KeyboardKanaKey key)
    {
        _grid.Position = key.Rect.ToWorld(key.Rect.Area.Min + key.Rect.Size / 2);
        Show(true);
    }
}
