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

/// <summary>Colours a cell of the cross while it is selected.</summary>
public sealed class KeyboardMultiKanaSelectedView : Component
{
    [Authored] private Color _selectedColor;
    [Authored] private Color _normalColor;

    private GameColorApplier _button = null!;
    private KeyboardMultiKanaKey _key = null!;

    protected override void OnCreated()
    {
        _button = this.Get<GameColorApplier>()!;
        _key = this.Get<KeyboardMultiKanaKey>()!;
    }

    protected override void OnEnabled() => this.GetAbove<VirtualKeyboardKanaDataContainer>()!.MultiKanaKeySelectedIndex
        .Subscribe(index => _button.OverrideColor(index == _key.Index ? _selectedColor : _normalColor))
        .AddToEnabled(this);
}
