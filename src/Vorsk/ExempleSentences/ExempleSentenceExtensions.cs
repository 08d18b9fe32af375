using Japanese;
using Tools;

/// <summary>Chooses sentences for words, and finds the words in them.</summary>
public static class ExempleSentenceExtensions
{
    /// <summary>A random main sentence of the word, or a random sentence that has the word and at least two blocks besides punctuation.</summary>
    public static ExempleSentence? PickOneExempleSentence(this IEnumerable<ExempleSentence> exempleSentences, DictionaryEntry entry, bool pickOnlyMain) =>
        exempleSentences
            .Where(sentence => pickOnlyMain
                ? sentence.IsMain(entry.Key)
                : sentence.AllDictionaryEntryKeys.Contains(entry.Key) && sentence.Sentence.GetBlocks().Count(block => !block.IsPunctuation) > 1)
            .PickOneRandomElement();

    /// <summary>The form in which the sentence uses the word; null when it doesn't use it.</summary>
    public static IJapaneseWordWithMeaning? ExtractWordFromSentence(
        this ExempleSentence exempleSentence, DictionaryEntry? entry, JapaneseWordsDictionaries? dictionaries) =>
        entry == null ? null : exempleSentence.ExtractWordFromSentenceFromKey(entry.Key, dictionaries);

    public static IJapaneseWordWithMeaning? ExtractWordFromSentenceFromKey(
        this ExempleSentence exempleSentence, string entryKey, JapaneseWordsDictionaries? dictionaries) =>
        exempleSentence.Sentence.FindFirstWordRelatedToEntryKey(entryKey, dictionaries);
}
