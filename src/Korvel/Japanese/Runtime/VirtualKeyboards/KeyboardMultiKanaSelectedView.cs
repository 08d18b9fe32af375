/*
 * Subscribes to the container's selected index while enabled, and recolours the cell on each
 * change by comparing that index with the key's own.
 */
using UITools;

namespace Japanese.VirtualKeyboards;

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

    /// <summary>
    /// NoKanaPressed is -1, which matches none of the places 0 to 4, so they get the normal colour.
    /// </summary>
    protected override void OnEnabled() => this.GetAbove<VirtualKeyboardKanaDataContainer>()!.MultiKanaKeySelectedIndex
        .Subscribe(index => _button.OverrideColor(index == _key.Index ? _selectedColor : _normalColor))
        .AddToEnabled(this);
}
