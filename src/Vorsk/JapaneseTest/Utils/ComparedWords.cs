using System.Runtime.CompilerServices;
using Japanese;

/// <summary>A word with the properties used for similarity, cached.</summary>
internal readonly struct ComparedWord(DictionaryEntry entry)
{
    public readonly DictionaryEntry Entry = entry;
    public readonly JapaneseWord Word = entry.Word;
    public readonly bool IsFullKatakana = entry.Word.Word.IsFullKatakana();

    /// <summary>0 for words that are not written with one kanji alone.</summary>
    public readonly char SingleKanji = entry.Word.IsSingleKanjiWord ? entry.Word.Word[0] : default;
}

/// <summary>All words of a test as <see cref="ComparedWord"/> values.</summary>
internal sealed class ComparedWords
{
    private static readonly ConditionalWeakTable<DictionaryEntry[], ComparedWords> Known = [];

    private ComparedWords(DictionaryEntry[] entries)
    {
        Words = Array.ConvertAll(entries, static entry => new ComparedWord(entry));
        VocabularyCount = entries.Count(static entry => !entry.IsGrammar);
    }

    public ComparedWord[] Words { get; }

    public int VocabularyCount { get; }

    /// <summary>Cached for each array.</summary>
    public static ComparedWords Of(DictionaryEntry[] entries) => Known.GetValue(entries, static entries => new(entries));
}
