using Tools;
using UITools;

namespace Tooltips;

/// <summary>A button that opens a tooltip with a fixed text.</summary>
public sealed class GameTextTooltipOpenerButton : BasicButton
{
    public const string DefaultTooltipTag = "TextTooltipButton";

    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private GameText _text = new();
    [Authored] private Optional<string> _tooltipTag;

    /// <summary>The tooltip's distance from the pointer; if unset, the button's height.</summary>
    [Authored] private Optional<int> _overrideOffset;

    public override void ClickAction() => TooltipManager.Instance.Create(_tooltip)
        .SetText(_text)
        .SetVerticalOffset(_overrideOffset.Enabled ? _overrideOffset.Value : Rect.Size.Y)
        .SetTag(_tooltipTag.Or(DefaultTooltipTag))
        .Show();
}
