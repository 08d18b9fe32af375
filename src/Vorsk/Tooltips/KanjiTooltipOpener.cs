/*
 * Listens to link clicks on its label and shows the clicked kanji's meaning, or the "don't know"
 * text while the kanji is locked.
 */
using TextTools;
using Tooltips;

/// <summary>Opens a second tooltip for a kanji clicked in the title of a word's tooltip.</summary>
public sealed class KanjiTooltipOpener : Component
{
    public const string TooltipTag = "KanjiTooltip";

    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private float _verticalOffset = 60;
    [Authored] private KanjidexDictionary _kanjiDictionary = null!;

    /// <summary>
    /// The option is read at each click, so changing it takes effect without subscribing again.
    /// </summary>
    protected override void OnStarted() => this.Get<TMPLinkSelector>()!.OnLinkClicked
        .Where(static _ => GameOptions.Instance.WordTooltip.Value)
        .Subscribe(Open)
        .AddTo(this);

    private void Open(TMPLinkClickInfo click)
    {
        // The pattern accepts only an id of exactly one character, the form that AddKanjiLinks
        // produces. A word link such as "w:K00014" is ignored, as is a character without an entry
        // in the kanji dictionary.
        if (click.LinkInfo?.Id is not [var kanji] || _kanjiDictionary.Get(kanji) is not { } entry)
            return;

        TooltipManager.Instance.Create(_tooltip, click)
            .SetVerticalOffset(_verticalOffset)
            .SetIsSubTooltip(true)
            .SetTag(TooltipTag)
            .FillTooltipWithKanji(entry, _wordSavedData.IsKanjiUnlocked(entry.Kanji))
            .Show();
    }
}
