using Japanese;
using Tools;

/// <summary>
/// Finds wrong answers that resemble the correct one. Candidates are scored by similarity and picked at random among the best, so that the
/// choices vary.
/// </summary>
public static class WordSimilarityFinderUtils
{
    /// <summary>Extra candidates kept, so that the random pick varies.</summary>
    public const int PoolSizeIncrementForMultipleQuestionRelatedWords = 3;

    public const int LessonWeight = 50;
    public const int CategoryWeight = 100;

    /// <summary>Added for each shared tag.</summary>
    public const int TagWeight = 100;
    public const int ReadingLengthWeight = 100;
    public const int SimilarKanjiWeight = 500;
    public const int WordLengthWeight = 100;

    /// <summary>Added when both words are written in katakana, or neither is.</summary>
    public const int KatakanaHiraganaWeight = 70;

    /// <summary>The words most similar to the entry, optionally including the entry itself. Fewer than requested when too few qualify.</summary>
    public static List<DictionaryEntry> GetClosestRelatedWords(
        DictionaryEntry entry, DictionaryEntry[] unlockedEntries, int n, bool basedOnReading, bool basedOnMeaning,
        Dictionary<char, KanjiEntry> unlockedKanji, bool shuffle, bool autoAddEntry, HashSet<string>? keysToExclude, bool excludeReadingHomonyms,
        HashSet<string>? wordsToExclude)
    {
        var count = autoAddEntry ? n - 1 : n;
        var closest = FindClosest(
            entry, unlockedEntries, count, basedOnReading, basedOnMeaning, unlockedKanji, keysToExclude, excludeReadingHomonyms, wordsToExclude);
        var related = PickDifferent(closest, count, entry, excludeReadingHomonyms, static word => word.Word);
        if (autoAddEntry)
            related.Add(entry);
        if (shuffle)
            related.Shuffle();
        return related;
    }

    /// <summary>Whether the candidate is usable as a wrong answer for the topic.</summary>
    public static bool CandidateFilter(
        DictionaryEntry topic, DictionaryEntry candidate, bool excludeReadingHomonyms, int n, DictionaryEntry[] unlockedEntries,
        HashSet<string>? keysToExclude, HashSet<string>? wordsToExclude) =>
        IsFit(
            new(topic), new(candidate), excludeReadingHomonyms, HasEnoughVocabulary(topic, n, unlockedEntries), keysToExclude, wordsToExclude);

    /// <summary>The similarity score; -1 for words that can't be confused.</summary>
    public static int GetWordPriorityWeight(
        DictionaryEntry entry, DictionaryEntry candidate, bool basedOnReading, bool basedOnMeaning, Dictionary<char, KanjiEntry> unlockedKanji) =>
        Weigh(new(entry), new(candidate), basedOnReading, basedOnMeaning, GetSimilarKanji(new(entry), unlockedKanji));

    /// <summary>The entry and words like it, all in the form in which the sentence uses the entry. None of them is as right there as the entry.</summary>
    public static List<JapaneseWord> GetClosestRelatedJapaneseWordsFromContext(
        DictionaryEntry entry, ExempleSentence context, DictionaryEntry[] unlockedEntries, int n, bool basedOnReading, bool basedOnMeaning,
        Dictionary<char, KanjiEntry> unlockedKanji, JapaneseWordsDictionaries dictionaries, bool excludeReadingHomonyms)
    {
        var used = context.Sentence.GetSentenceWord(entry, dictionaries);
        var alsoRight = FindUnfit(
            [.. WordQuestionUtils.GetOtherWords(entry, context, dictionaries), .. dictionaries.AlsoRight.OfGap(context.Key, used.Reading)], used, unlockedEntries);
        var closest = FindClosest(
            entry, unlockedEntries, n - 1, basedOnReading, basedOnMeaning, unlockedKanji, alsoRight, excludeReadingHomonyms, wordsToExclude: null);
        var words = PickDifferent(closest, n - 1, entry, excludeReadingHomonyms, InForm).ConvertAll(InForm);
        words.Add(InForm(entry));
        words.Shuffle();
        return words;

        JapaneseWord InForm(DictionaryEntry word) => word.InFormOf(used);
    }

    /// <summary>The particles that a learner can tell from this one.</summary>
    public static DictionaryEntry[] GetCandidatesForParticleQuestion(DictionaryEntry testedEntry, DictionaryEntry[] candidates)
    {
        var tested = testedEntry.Word.Word;
        var tooSimilar = JapaneseConstants.GetVerySimilarWords(tested);
        return Array.FindAll(candidates, candidate => candidate is { IsMultiElement: false } && candidate.IsParticle()
            && candidate.Word.Word != tested && tooSimilar?.Contains(candidate.Word.Word) != true);
    }

    /// <summary>The sentence with decoy blocks added, up to the given number, all similar to one of its words.</summary>
    public static JapaneseSentence AddParasiteBlocks(
        ExempleSentence exempleSentence, int n, DictionaryEntry[] unlockedEntries, Dictionary<char, KanjiEntry> unlockedKanji,
        JapaneseWordsDictionaries dictionaries)
    {
        var sentence = exempleSentence.Sentence;
        var imitatedKey = sentence.ExtractDictionaryEntryKeys(includeFixedBlocked: false).PickOneRandomElement();
        if (imitatedKey == null || dictionaries.GetDictionaryEntry(imitatedKey) is not { } imitated)
            return sentence;

        var reference = sentence.GetSentenceWord(imitated, dictionaries);
        var keysToExclude = FindUnfit(GetReadingsThatFit(exempleSentence, dictionaries), reference, unlockedEntries);
        foreach (var key in sentence.ExtractDictionaryEntryKeys(includeFixedBlocked: true))
        {
            keysToExclude.Add(key);
            keysToExclude.UnionWith(dictionaries.GetDictionaryEntry(key)?.SynonymKeys ?? (IEnumerable<string>)[]);
        }

        var related = GetClosestRelatedWords(
            imitated, unlockedEntries, n, basedOnReading: true, basedOnMeaning: true, unlockedKanji, shuffle: false, autoAddEntry: false,
            keysToExclude, excludeReadingHomonyms: false, wordsToExclude: null);
        return new(sentence.OriginalString + string.Concat(related
            .Where(static word => !word.IsMultiElement)
            .Select(word => GetParasiteBlockFromEntry(word, reference, dictionaries))));
    }

    /// <summary>A block with the word, in the form of the reference if it has that form.</summary>
    public static string GetParasiteBlockFromEntry(DictionaryEntry entry, IJapaneseWordWithMeaning referenceWord, JapaneseWordsDictionaries dictionaries)
    {
        if (referenceWord is ConjugatedEntry reference && entry is { ConjugableEntry: { } conjugable, IsAlreadyConjugated: false }
            && dictionaries.Get(ConjugatedEntry.GenerateEntryKey(entry.ConjugationKey, reference.Form), conjugable.DictionaryTag) is { } conjugated)
            return JapaneseSentenceUtils.GenerateParasiteBlock(conjugated.Word, conjugated.Key, conjugable.DictionaryTag, entry.Key);

        return JapaneseSentenceUtils.GenerateParasiteBlock(entry.Word, entry.Key, JapaneseDictionariesTags.WordTag, referenceWordKey: null);
    }

    /// <summary>The words of the sentence, which may also be written otherwise, and what could stand in their place.</summary>
    private static HashSet<string> GetReadingsThatFit(ExempleSentence sentence, JapaneseWordsDictionaries dictionaries)
    {
        HashSet<string> readings =
        [
            .. sentence.Sentence.ExtractDictionaryEntryKeys(includeFixedBlocked: true).Select(dictionaries.GetDictionaryEntry).OfType<DictionaryEntry>()
                .SelectMany(entry => WordQuestionUtils.GetOtherWords(entry, sentence, dictionaries)),
        ];
        foreach (var block in sentence.Sentence.GetBlocks())
            if (block.GetJapaneseWord(dictionaries, useCache: true) is { } word)
            {
                readings.Add(word.Reading);
                readings.UnionWith(dictionaries.AlsoRight.OfGap(sentence.Key, word.Reading));
                readings.UnionWith(JapaneseConstants.GetVerySimilarWords(word.Word) ?? (IEnumerable<string>)[]);
            }

        return readings;
    }

    /// <summary>The keys of the words that lack the form in which the reference stands, or have one of these readings in it.</summary>
    internal static HashSet<string> FindUnfit(ICollection<string> readings, IJapaneseWordWithMeaning reference, DictionaryEntry[] entries) =>
    [
        .. entries
            .Where(entry => reference is ConjugatedEntry { Form: var form } && entry.ConjugableEntry?.HasForm(form) == false
                || readings.Contains(entry.InFormOf(reference).Reading))
            .Select(static entry => entry.Key),
    ];

    /// <summary>The best candidates, a few more than requested; ties keep the order of the list.</summary>
    private static List<DictionaryEntry> FindClosest(
        DictionaryEntry entry, DictionaryEntry[] unlockedEntries, int n, bool basedOnReading, bool basedOnMeaning,
        Dictionary<char, KanjiEntry> unlockedKanji, HashSet<string>? keysToExclude, bool excludeReadingHomonyms, HashSet<string>? wordsToExclude)
    {
        var topic = new ComparedWord(entry);
        var similarKanji = GetSimilarKanji(topic, unlockedKanji);
        var hasEnoughVocabulary = HasEnoughVocabulary(entry, n, unlockedEntries);
        var size = n + PoolSizeIncrementForMultipleQuestionRelatedWords;
        var best = new List<(int Weight, DictionaryEntry Word)>(size + 1);
        foreach (ref readonly var candidate in ComparedWords.Of(unlockedEntries).Words.AsSpan())
        {
            var weight = Weigh(topic, candidate, basedOnReading, basedOnMeaning, similarKanji);
            if (best.Count == size && weight <= best[^1].Weight
                || !IsFit(topic, candidate, excludeReadingHomonyms, hasEnoughVocabulary, keysToExclude, wordsToExclude))
                continue;

            var place = best.Count;
            while (place > 0 && best[place - 1].Weight < weight)
                place--;
            best.Insert(place, (weight, candidate.Entry));
            if (best.Count > size)
                best.RemoveAt(size);
        }

        return best.ConvertAll(static candidate => candidate.Word);
    }

    /// <summary>Picks words whose displayed forms differ from each other and from the entry's.</summary>
    private static List<DictionaryEntry> PickDifferent(
        List<DictionaryEntry> candidates, int n, DictionaryEntry entry, bool excludeReadingHomonyms, Func<DictionaryEntry, JapaneseWord> show)
    {
        var shown = show(entry);
        var (writings, readings) = (new HashSet<string> { shown.Word }, new HashSet<string> { shown.Reading });
        return candidates
            .Where(word => writings.Add(show(word).Word) && (!excludeReadingHomonyms || readings.Add(show(word).Reading)))
            .PickNRandomElements(n);
    }

    private static bool IsFit(
        in ComparedWord topic, in ComparedWord candidate, bool excludeReadingHomonyms, bool hasEnoughVocabulary, HashSet<string>? keysToExclude,
        HashSet<string>? wordsToExclude)
    {
        var (entry, other) = (topic.Entry, candidate.Entry);
        return entry.Key != other.Key && !entry.AreEquivalent(other)
            && !(excludeReadingHomonyms && topic.Word.Reading == candidate.Word.Reading)
            && !(entry.ConjugableEntry != null && other.ConjugableEntry != null && entry.ConjugableEntry.Type != other.ConjugableEntry.Type)
            && !(other.IsGrammar && !entry.IsGrammar && hasEnoughVocabulary)
            && keysToExclude?.Contains(other.Key) != true
            && wordsToExclude?.Contains(candidate.Word.Word) != true
            && !entry.SynonymKeys.Contains(other.Key)
            && JapaneseConstants.GetVerySimilarWords(topic.Word.Word)?.Contains(candidate.Word.Word) != true
            && entry.Definition != other.Definition;
    }

    /// <summary>Grammar words are used as wrong answers for a vocabulary word only when there are too few others.</summary>
    private static bool HasEnoughVocabulary(DictionaryEntry topic, int n, DictionaryEntry[] unlockedEntries) =>
        ComparedWords.Of(unlockedEntries).VocabularyCount - (topic.IsGrammar ? 0 : 1) >= n + PoolSizeIncrementForMultipleQuestionRelatedWords;

    private static int Weigh(in ComparedWord entry, in ComparedWord candidate, bool basedOnReading, bool basedOnMeaning, char[] similarKanji)
    {
        if (entry.Entry.Key == candidate.Entry.Key || basedOnReading && entry.IsFullKatakana != candidate.IsFullKatakana)
            return -1;

        var weight = 0;
        if (entry.Entry.Prefecture == candidate.Entry.Prefecture && entry.Entry.Group == candidate.Entry.Group)
            weight += LessonWeight;
        if (entry.Entry.Category == candidate.Entry.Category)
            weight += CategoryWeight;
        if (basedOnReading && entry.Word.Reading.Length == candidate.Word.Reading.Length)
            weight += ReadingLengthWeight;
        if (basedOnMeaning)
        {
            if (entry.IsFullKatakana == candidate.IsFullKatakana)
                weight += KatakanaHiraganaWeight;
            foreach (var tag in entry.Entry.Tags)
                if (Array.IndexOf(candidate.Entry.Tags, tag) >= 0)
                    weight += TagWeight;
            if (entry.Word.Word.Length == candidate.Word.Word.Length)
                weight += WordLengthWeight;
        }

        if (candidate.SingleKanji != default && Array.IndexOf(similarKanji, candidate.SingleKanji) >= 0)
            weight += SimilarKanjiWeight;
        return weight;
    }

    /// <summary>The kanji similar to that of a single-kanji word, if the player knows that kanji.</summary>
    private static char[] GetSimilarKanji(in ComparedWord word, Dictionary<char, KanjiEntry> unlockedKanji) =>
        word.SingleKanji != default && unlockedKanji.TryGetValue(word.SingleKanji, out var kanji) ? kanji.SimilarKanjis : [];
}
