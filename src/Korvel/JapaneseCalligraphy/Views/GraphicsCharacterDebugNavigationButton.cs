using UITools;

namespace JapaneseCalligraphy;

/// <summary>Moves a dropdown to its next or previous entry, wrapping around.</summary>
public sealed class GraphicsCharacterDebugNavigationButton : BasicButton
{
    [Authored] private Dropdown _dropdown = null!;
    [Authored] private bool _isNext;

    public override void ClickAction() => _dropdown.Value = (_dropdown.Value + (_isNext ? 1 : -1) + _dropdown.Options.Count) % _dropdown.Options.Count;
}
