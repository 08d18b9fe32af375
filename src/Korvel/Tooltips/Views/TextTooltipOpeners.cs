/*
 * Opens tooltips from a button or from links inside a text. Both ways build the tooltip through
 * TooltipManager, which supplies the position, and add their own text, offset and analytics tag.
 */
using TextTools;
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

    /// <summary>
    /// Create places the tooltip at the pointer, or at the focused widget's centre during key
    /// navigation. Without an override, a button 80 high gives an offset of 80.
    /// </summary>
    public override void ClickAction() => TooltipManager.Instance.Create(_tooltip)
        .SetText(_text)
        .SetVerticalOffset(_overrideOffset.Enabled ? _overrideOffset.Value : Rect.Size.Y)
        .SetTag(_tooltipTag.Or(DefaultTooltipTag))
        .Show();
}

/// <summary>Opens the tooltips of the links that <see cref="TooltipLinkFormatter"/> created in its label.</summary>
public sealed class LocalizationTooltipInTextOpener : Component
{
    public const string TooltipTag = "LocalizationTooltip";

    [Authored] private GameTextDictionaryVariable _localizationDictionary = null!;
    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private float _verticalOffset = 60;

    /// <summary>
    /// Requires a TMPLinkSelector on the same object, whose clicks arrive both from the pointer and
    /// from LinkStepper.
    /// </summary>
    protected override void OnStarted() => this.Get<TMPLinkSelector>()!.OnLinkClicked.Subscribe(Open).AddTo(this);

    private void Open(TMPLinkClickInfo click)
    {
        // Compares ordinally, so the prefix must match exactly, including case; other links do
        // nothing.
        if (click.LinkInfo?.Id is not { } id || !id.StartsWith(TooltipLinkFormatter.LinkPrefix, StringComparison.Ordinal))
            return;

        // Only the key remains after the prefix is removed, as in "armor" from
        // "localization-armor"; an unknown key opens nothing.
        if (_localizationDictionary.GetText(id.Replace(TooltipLinkFormatter.LinkPrefix, "")) is { } text)
            TooltipManager.Instance.Create(_tooltip, click)
                .SetVerticalOffset(_verticalOffset)
                .SetTag(TooltipTag)
                .SetText(text.GetText())
                .Show();
    }
}
