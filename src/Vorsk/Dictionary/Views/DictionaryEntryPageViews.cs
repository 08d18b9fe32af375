/*
 * Small views that bind a word's page to the dictionary entry in a container. Most only close a
 * generic base class over DictionaryEntry; the others choose the text to show and whether there is
 * anything to show.
 */
using MVVM;

// Views of a word's page.

public sealed class DictionaryEntryContentDisplayer : ContainerDisplayer<DictionaryEntry>
{
    protected override bool Fits(DictionaryEntry entry) => true;
}

public sealed class DictionaryEntryDataSetterFromVariable : ContainerSetterFromVariable<DictionaryEntry>;

public sealed class AnimationTriggerOnDictionaryEntryChanged : ContainerAnimationTrigger<DictionaryEntry>;

public sealed class DictionaryEntryShortDefinitionTextView : ContainerTextView<DictionaryEntry>
{
    /// <summary>
    /// A word without a short definition gives an empty text, which hides the view.
    /// </summary>
    protected override bool HidesWhenEmpty => true;

    protected override string GetText(DictionaryEntry entry) => entry.ShortDefinition?.GetText() ?? "";
}

/// <summary>Shows the word's notes and pronunciation warnings.</summary>
public sealed class DictionaryEntryNotesTextView : ContainerTextView<DictionaryEntry>
{
    protected override bool HidesWhenEmpty => true;

    protected override string GetText(DictionaryEntry entry)
    {
        var whole = entry.GetMeaning(withNotes: true, withKeyWords: false, skipOneMoreLineForPronunciationWarning: false);
        // Drops the first non-empty part and blank lines: "a<br><br>b<br>c" becomes "b<br>c". A
        // text without a break leaves nothing, so the view is hidden.
        return string.Join("<br>", whole.Split("<br>", StringSplitOptions.RemoveEmptyEntries).Skip(1));
    }
}

/// <summary>Lists the discovered words that mean the same.</summary>
public sealed class DictionaryEntrySynonymsView : ContainerDisplayer<DictionaryEntry>
{
    [Authored] private WordsSavedDataHolder _wordsSaveData = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;
    [Authored] private Label _text = null!;

    protected override bool Fits(DictionaryEntry entry)
    {
        // The label is written as part of the check. Undiscovered synonyms are left out, and
        // OfType drops keys for which the dictionary returns null.
        _text.Text = string.Join(", ", entry.SynonymKeys
            .Where(_wordsSaveData.IsDiscovered)
            .Select(_dictionary.Get)
            .OfType<DictionaryEntry>()
            .Select(static synonym => synonym.ToDisplayString(withFurigana: true, withColor: false)));
        // Without a discovered synonym the joined text is empty, and the entry doesn't fit.
        return _text.Text.Length > 0;
    }
}

public sealed class ScrollViewReseterOnDictionaryEntrySet : ContainerScrollReseter<DictionaryEntry>;

public sealed class DictionaryEntryDynamicListView : PickedListView<DictionaryEntry>;
