using TextTools;
using Tools;
using Tooltips;
using UITools;

// Tooltips for words and kanji that are known to be discovered. They ignore the tooltip option.

/// <summary>Opens a tooltip for each link of its label that is clicked.</summary>
public abstract class EntryInTextTooltipOpener : Component
{
    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private float _verticalOffset = 60;
    [Authored] private Optional<string> _tooltipTag;

    /// <summary>Returns null to show no tooltip.</summary>
    protected abstract TooltipBuilder? Fill(TooltipBuilder builder, string linkId);

    protected override void OnStarted() => this.Get<TMPLinkSelector>()!.OnLinkClicked
        .Subscribe(click => Fill(TooltipManager.Instance.Create(_tooltip, click), click.LinkInfo?.Id ?? "")
            ?.SetVerticalOffset(_verticalOffset)
            .SetTag(_tooltipTag.Or(""))
            .Show())
        .AddTo(this);
}

/// <summary>For links that are a kanji.</summary>
public sealed class KanjiEntryInTextTooltipOpener : EntryInTextTooltipOpener
{
    [Authored] private KanjidexDictionary _dictionary = null!;

    protected override TooltipBuilder Fill(TooltipBuilder builder, string linkId) =>
        builder.SetText(_dictionary.Value.GetValueOrDefault(linkId)?.Meaning ?? "");
}

/// <summary>For links that are a word's key without a dictionary tag.</summary>
public sealed class DictionaryEntryInTextTooltipOpener : EntryInTextTooltipOpener
{
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    protected override TooltipBuilder? Fill(TooltipBuilder builder, string linkId) =>
        _dictionary.Get(linkId) is { } entry ? builder.FillTooltipWithEntry(entry, isKnown: true) : null;
}

/// <summary>Opens the tooltip of the word in the nearest parent container.</summary>
public sealed class DictionaryEntryTooltipOpenerButton : BasicButton
{
    public const string DefaultTooltipTag = "DictionaryEntryTooltipButton";

    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private Optional<string> _tooltipTag;

    public override void ClickAction()
    {
        if (this.ListenAbove<DictionaryEntry>().Value is { } entry)
            TooltipManager.Instance.Create(_tooltip)
                .FillTooltipWithEntry(entry, isKnown: true)
                .SetVerticalOffset(Rect.Size.Y)
                .SetTag(_tooltipTag.Or(DefaultTooltipTag))
                .Show();
    }
}
