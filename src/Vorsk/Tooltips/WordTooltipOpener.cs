/*
 * Resolves a clicked link to a dictionary word and shows its tooltip. Clicks pass the option check
 * and reach Open, which validates the id, picks one of its keys and looks the word up. IsWordKnown
 * then decides whether the tooltip tells the meaning or the "don't know" text. The click counter
 * is shared by all links of the label.
 */
using System.Text.RegularExpressions;
using Japanese;
using TextTools;
using Tools;
using Tooltips;

/// <summary>Opens a tooltip when a Japanese word of its label is clicked.</summary>
public sealed partial class WordTooltipOpener : Component
{
    public const string TooltipTag = "WordTooltip";

    private const char MultipleKeySeparator = ',';
    private const char DictionaryKeySeparator = ':';

    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private ConjugationSaveDataHolder _conjugationSavedData = null!;
    [Authored] private bool _dontShowIfWordIsNotKnow = true;
    [Authored] private float _verticalOffset = 60;
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;
    [Authored] private TextFormatter? _titleFormatter;

    private int _selectionCount;

    /// <summary>
    /// An undiscovered entry that is not a proper noun still counts as known if it is outside the
    /// lessons and its equivalent word is discovered. A conjugated form needs both its base word
    /// discovered and the form itself unlocked.
    /// </summary>
    public bool IsWordKnown(IJapaneseWordWithMeaning? word) => !_dontShowIfWordIsNotKnow || word switch
    {
        ConjugatedEntry form => _wordSavedData.IsDiscovered(form.WordDictionaryKey) && _conjugationSavedData.IsUnlocked(form),
        DictionaryEntry entry when !entry.IsProperNoun() && !_wordSavedData.IsDiscovered(entry.Key) =>
            entry is { IsEquivalent: true, IsNotInLesson: true } && _wordSavedData.IsDiscovered(entry.EquivalentWordKey!),
        _ => true,
    };

    protected override void OnStarted() => this.Get<TMPLinkSelector>()!.OnLinkClicked
        .Where(static _ => GameOptions.Instance.WordTooltip.Value)
        .Subscribe(click =>
        {
            Open(click);
            // Counted after opening, so that the very first click shows the first word of a link.
            // Clicks that open nothing count too.
            _selectionCount++;
        })
        .AddTo(this);

    /// <summary>A link that names several words shows them in turn.</summary>
    private void Open(TMPLinkClickInfo click)
    {
        var linkId = click.LinkInfo?.Id ?? "";
        if (!WordLink().IsMatch(linkId))
            return;

        var words = linkId.Split(MultipleKeySeparator);
        // For "w:K1,w:K2", counts 0, 1 and 2 pick K1, K2 and K1 again. Only the first character of
        // the part before the colon is used as the tag.
        if (words[_selectionCount % words.Length].Split(DictionaryKeySeparator) is not [[var tag, ..], var key, ..]
            || _dictionaries.Get(key, tag) is not { } word)
            return;

        TooltipManager.Instance.Create(_tooltip, click)
            .SetVerticalOffset(_verticalOffset)
            .SetTag(TooltipTag)
            .FillTooltipWithJapaneseWord(word, IsWordKnown(word), _titleFormatter)
            .Show();
    }

    /// <summary>
    /// Not anchored at the end, so a list of keys after the first one passes. Ids such as
    /// "audio:w:K00014" or a lone kanji don't match.
    /// </summary>
    [GeneratedRegex(@"^[a-zA-Z]:[\w]+")]
    private static partial Regex WordLink();
}
