using TextTools;
using Tools;
using UITools;

namespace Tooltips;

/// <summary>Explains something with a fixed text.</summary>
public sealed class GameTextTooltipOpenerButton : BasicButton
{
    public const string DefaultTooltipTag = "TextTooltipButton";

    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private GameText _text = new();
    [Authored] private Optional<string> _tooltipTag;

    /// <summary>How far from the pointer the tooltip keeps; otherwise as far as the button is high.</summary>
    [Authored] private Optional<int> _overrideOffset;

    public override void ClickAction() => TooltipManager.Instance.Create(_tooltip)
        .SetText(_text)
        .SetVerticalOffset(_overrideOffset.Enabled ? _overrideOffset.Value : Rect.Size.Y)
        .SetTag(_tooltipTag.Or(DefaultTooltipTag))
        .Show();
}

/// <summary>Explains the words of its label that <see cref="TooltipLinkFormatter"/> has made links.</summary>
public sealed class LocalizationTooltipInTextOpener : Component
{
    public const string TooltipTag = "LocalizationTooltip";

    [Authored] private GameTextDictionaryVariable _localizationDictionary = null!;
    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private float _verticalOffset = 60;

    protected override void OnStarted() => this.Get<TMPLinkSelector>()!.OnLinkClicked.Subscribe(Open).AddTo(this);

    private void Open(TMPLinkClickInfo click)
    {
        if (click.LinkInfo?.Id is not { } id || !id.StartsWith(TooltipLinkFormatter.LinkPrefix, StringComparison.Ordinal))
            return;

        if (_localizationDictionary.GetText(id.Replace(TooltipLinkFormatter.LinkPrefix, "")) is { } text)
            TooltipManager.Instance.Create(_tooltip, click)
                .SetVerticalOffset(_verticalOffset)
                .SetTag(TooltipTag)
                .SetText(text.GetText())
                .Show();
    }
}
