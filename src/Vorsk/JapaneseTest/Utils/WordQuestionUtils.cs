using Japanese;
using TextTools;

/// <summary>Shows and hides the word of a question in its sentence.</summary>
public static class WordQuestionUtils
{
    public const string PlaceHolder = "『...』";

    /// <summary>The statement for a word without a sentence; adds the meaning when another word has the same spelling.</summary>
    public static IQuestion StateWord(DictionaryEntry entry, bool isAmbiguous)
    {
        var word = entry.Word.Word.WithStyle(TextStyle.TestElementHighlight);
        return isAmbiguous ? new TextQuestionWithHintStatement(word, entry.Meaning) : new TextQuestionStatement(word);
    }

    /// <summary>The readings of its synonyms that are written like the word: とお for 十 (じゅう).</summary>
    public static string[] GetOtherReadings(DictionaryEntry entry, JapaneseWordsDictionaries dictionaries) =>
    [
        .. entry.SynonymKeys.Select(key => dictionaries.Get(key, JapaneseDictionariesTags.WordTag)).OfType<DictionaryEntry>()
            .Where(other => other.Word.Word == entry.Word.Word && other.Reading != entry.Reading)
            .Select(static other => other.Reading),
    ];

    /// <summary>How the word may be read in a sentence, which leaves no choice between words that are written alike: 十時 is never とおじ.</summary>
    /// <param name="form">The word in the form that is asked.</param>
    public static string[] GetReadingsInSentence(DictionaryEntry entry, IJapaneseWordWithMeaning form, JapaneseWordsDictionaries dictionaries) =>
        [.. form.Readings.Except(GetOtherReadings(entry, dictionaries))];

    /// <summary>How the word may be read in another form than the one that is seen: 降ります is おります or ふります where only 降りました was seen.</summary>
    public static string[] GetReadingsInForm(DictionaryEntry entry, UnlockableConjugationForm seen, UnlockableConjugationForm asked)
    {
        var word = entry.ConjugableEntry!;
        var others = JapaneseWordsDictionariesSingletonContainer.Instance.Data?.GetWordsWrittenLike(word, seen.Form) ?? [];
        return
        [
            .. word.GetConjugatedWord(asked.Form)!.Readings
                .Union(others.Where(other => other.HasForm(asked.Form)).SelectMany(other => other.GetConjugatedWord(asked.Form)!.Readings)),
        ];
    }

    /// <summary>
    /// How other words of the same meaning are read: its synonyms, those that the table lists for the word, and, where no form is asked for, an
    /// adjective with です and the polite or dictionary form of a verb. No question offers them as wrong, and writing one costs nothing.
    /// </summary>
    /// <param name="sentence">If given, the other words are in the form that it asks for.</param>
    public static string[] GetOtherWords(DictionaryEntry entry, ExempleSentence? sentence, JapaneseWordsDictionaries dictionaries)
    {
        var asked = sentence?.Sentence.GetSentenceWord(entry, dictionaries) ?? entry;
        return
        [
            .. GetFormsOfSameMeaning(asked)
                .SelectMany(form => entry.SynonymKeys.Select(dictionaries.GetDictionaryEntry).OfType<DictionaryEntry>()
                    .SelectMany(synonym => synonym.InFormOf(form).Readings)
                    .Concat(dictionaries.AlsoRight.OfMeaning(entry.EquivalentWordKey ?? entry.Key, form.Reading))
                    .Concat(form.Readings))
                .Union(asked.Reading == entry.Reading ? GetAdjectiveWithEnding(entry) : [])
                .Where(reading => reading != asked.Reading),
        ];
    }

    /// <summary>A verb for which no form is asked is taught in its polite form first, and later in its dictionary form.</summary>
    private static IEnumerable<IJapaneseWordWithMeaning> GetFormsOfSameMeaning(IJapaneseWordWithMeaning asked) =>
        asked is DictionaryEntry { IsAlreadyConjugated: false, ConjugableEntry: { Type.Key: "verb" } verb }
            ? new[] { ConjugatedFormTagConstants.GetDictionaryFormTag(), ConjugatedFormTagConstants.GetPresentPoliteAffirmativeTag(isVerb: true) }
                .Select(verb.GetConjugatedWord).OfType<ConjugatedEntry>()
            : [asked];

    /// <summary>An adjective alone means the same as with です or な. Where a certain form is asked, its name stands below the meaning.</summary>
    private static IEnumerable<string> GetAdjectiveWithEnding(DictionaryEntry entry)
    {
        string[] endings = entry.ConjugableEntry?.Type.Key switch { "iAdj" => ["です"], "naAdj" => ["です", "な"], _ => [] };
        return entry.Readings.SelectMany(_ => endings, static (reading, ending) => reading + ending);
    }

    public static string GetPlaceHolder() => PlaceHolder.WithStyle(TextStyle.TestElementHighlight).Bold();

    /// <summary>The word in the form in which the sentence uses it.</summary>
    public static IJapaneseWordWithMeaning GetSentenceWord(this JapaneseSentence sentence, DictionaryEntry entry, JapaneseWordsDictionaries dictionaries) =>
        sentence.ExtractWordFromSentence(entry, dictionaries) ?? entry;

    /// <summary>How the sentence is read from the first use of the word on, without its punctuation.</summary>
    public static string GetReadingAfter(DictionaryEntry entry, JapaneseSentence sentence, JapaneseWordsDictionaries dictionaries) => string.Concat(
        sentence.GetBlocks().SkipWhile(block => !block.IsRelatedToWord(entry)).Skip(1).Where(static block => !block.IsPunctuation)
            .Select(block => block.GetJapaneseWord(dictionaries, useCache: true)?.Reading ?? block.ToString()));

    public static string ToExerciceSentenceString(JapaneseSentence sentence, JapaneseWordsDictionaries dictionaries) =>
        sentence.ToDisplayString(dictionaries, withFurigana: false, highlightedWord: null, withLinks: false, withColor: false);

    /// <summary>The sentence with the first use of the word replaced by a text in brackets.</summary>
    public static string ReplaceWordInSentence(
        DictionaryEntry entry, JapaneseSentence sentence, string replacement, JapaneseWordsDictionaries dictionaries) =>
        ReplaceBlock(entry, sentence, replacement.WithJapaneseBrakets().WithStyle(TextStyle.TestElementHighlight).Bold(), dictionaries);

    public static string ReplaceWordWithPlaceholderInSentence(DictionaryEntry entry, JapaneseSentence sentence, JapaneseWordsDictionaries dictionaries) =>
        ReplaceBlock(entry, sentence, GetPlaceHolder(), dictionaries);

    public static string PutWordInEvidenceInSentence(DictionaryEntry entry, JapaneseSentence sentence, JapaneseWordsDictionaries dictionaries) =>
        ReplaceWordInSentence(entry, sentence, sentence.GetSentenceWord(entry, dictionaries).Word, dictionaries);

    /// <summary>The sentence with the word written in kana.</summary>
    public static string ReplaceWordWithItsReadingInSentence(DictionaryEntry entry, JapaneseSentence sentence, JapaneseWordsDictionaries dictionaries) =>
        ReplaceWordInSentence(entry, sentence, sentence.GetSentenceWord(entry, dictionaries).Reading, dictionaries);

    private static string ReplaceBlock(DictionaryEntry entry, JapaneseSentence sentence, string block, JapaneseWordsDictionaries dictionaries) =>
        ToExerciceSentenceString(sentence.Replace(entry, block), dictionaries);
}
