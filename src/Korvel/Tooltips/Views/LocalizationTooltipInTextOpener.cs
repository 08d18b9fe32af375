/*
 * Listens to link clicks on the TMPLinkSelector of its own object, looks up the explanation in a
 * dictionary and shows it through TooltipManager.
 */
using TextTools;
using Tools;

namespace Tooltips;

/// <summary>Opens the tooltips of the links that <see cref="TooltipLinkFormatter"/> created in its label.</summary>
public sealed class LocalizationTooltipInTextOpener : Component
{
    public const string TooltipTag = "LocalizationTooltip";

    [Authored] private GameTextDictionaryVariable _localizationDictionary = null!;
    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private float _verticalOffset = 60;

    protected override void OnStarted() => this.Get<TMPLinkSelector>()!.OnLinkClicked.Subscribe(Open).AddTo(this);

    private void Open(TMPLinkClickInfo click)
    {
        // The label may hold other links too; those without an id or without the formatter's
        // prefix are ignored.
        if (click.LinkInfo?.Id is not { } id || !id.StartsWith(TooltipLinkFormatter.LinkPrefix, StringComparison.Ordinal))
            return;

        // The id "localization-armor" gives the key "armor". If the dictionary returns null for
        // it, no tooltip opens.
        if (_localizationDictionary.GetText(id.Replace(TooltipLinkFormatter.LinkPrefix, "")) is { } text)
            TooltipManager.Instance.Create(_tooltip, click)
                .SetVerticalOffset(_verticalOffset)
                .SetTag(TooltipTag)
                .SetText(text.GetText())
                .Show();
    }
}
