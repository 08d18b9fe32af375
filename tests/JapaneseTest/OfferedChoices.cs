/*
 * Looks for offered choices that are wrong by the exercise but right by the language. The
 * constructor builds two lookups, from spelling to readings and from reading to spellings, over
 * the course words and their conjugated forms. The main test asks about words alone and within
 * sentences, and compares the wrong choices or spare blocks with these lookups, the synonyms and
 * the table also_right. Faults are gathered and reported together at the end. A second test checks
 * that the keys of the table still lead to a known word or sentence.
 */
using Japanese;

namespace Tests.JapaneseTestTests;

/// <summary>Asks every word of the course in every way, with each of its sentences, and reads all that is offered beside the answer.</summary>
public sealed class OfferedChoices : QuestionTest
{
    /// <summary>Chance picks the offered words among the best, so each question is asked several times.</summary>
    private const int Draws = 5;

    /// <summary>
    /// A set, because the same fault can turn up again in a later draw and should be reported once.
    /// </summary>
    private readonly HashSet<string> _faults = [];

    /// <summary>All forms of all words of the course.</summary>
    private readonly ILookup<string, string> _readings, _writings;

    public OfferedChoices()
    {
        // A word without a ConjugableEntry adds just its own word; the others add their conjugated
        // forms as well.
        var written = Words.SelectMany(static word => (word.ConjugableEntry?.ConjugatedFormsDict.Values ?? Enumerable.Empty<JapaneseWord>()).Append(word.Word)).ToArray();
        // A spelling with two readings gives two pairs, so its lookup entry holds both. A lookup
        // returns an empty sequence for a missing key, which lets the checks below index it
        // without testing first.
        _readings = written.SelectMany(static word => word.Readings, static (word, reading) => (word.Word, reading)).ToLookup(static pair => pair.Word, static pair => pair.reading);
        _writings = written.ToLookup(static word => word.Reading, static word => word.Word);
    }

    [Fact]
    public void Are_never_as_right_as_the_answer()
    {
        for (var draw = 0; draw < Draws; draw++)
        {
            foreach (var word in Words)
                Ask(word, null);
            foreach (var sentence in Sentences)
                foreach (var word in Words.Where(word => sentence.AllDictionaryEntryKeys.Contains(word.Key)))
                    Ask(word, sentence);
        }

        // Shows at most 50 faults, so that a widespread mistake doesn't flood the message.
        Assert.True(_faults.Count == 0, string.Join('\n', _faults.Take(50)));
    }

    [Fact]
    public void Are_listed_for_a_word_or_one_of_their_sentence()
    {
        // A row key reads "source/answer", where the source is the key of a word or of a sentence.
        // Keys that don't split into exactly two parts are passed over.
        foreach (var row in Assets.Load<Table>("Tables/also_right").Rows)
            if (row.Key.Split('/') is [var key, var answer])
                Assert.True(
                    Word(key) is { } word && (word.ConjugableEntry?.ConjugatedFormsDict.Values ?? Enumerable.Empty<JapaneseWord>()).Append(word.Word).Any(form => form.Reading == answer || form.Word == answer)
                    || Array.Find(Sentences, sentence => sentence.Key == key)?.Sentence.GetBlocks().Any(block => block.GetJapaneseWord(Dictionaries, useCache: true)?.Reading == answer) == true
                    && Listed(row.Key).All(_writings.Contains), row.Key);
    }

    private void Ask(DictionaryEntry word, ExempleSentence? sentence)
    {
        // Asks for one type at a time, so that a fault names the type that was requested. The call
        // with three arguments goes to the method of the base class, which returns null when no
        // question can be made.
        foreach (var type in JapaneseTestGenerationUtils.GetQuestionsTypes(word, sentence, Known, Kana, Kanji, Forms))
        {
            if (Ask(word, sentence, type) is not { } question)
                continue;
            // The entry behind a conjugation answer must carry the very form that was asked for;
            // otherwise the word lacks it.
            if (question is ConjugationOpenQuestion { JapaneseWord: ConjugatedEntry answer } asked && answer.Form != asked.ConjugationFormData)
                _faults.Add($"{word} has no {asked.ConjugationFormData.FullText}.");
            foreach (var choice in FindRight(question))
                _faults.Add($"{type} about {word} in {sentence?.Key ?? "no sentence"} ({question.Answer.GetFirstAnswer()}): {choice} is right too.");
        }
    }

    /// <summary>
    /// Returns what is offered as wrong but would be right. Multiple choices are tested one by one
    /// against the question. In a sentence, a parasite block is at fault if it could replace at
    /// least one of the real blocks. Other kinds of answer offer nothing to check and give an empty
    /// result.
    /// </summary>
    private IEnumerable<string> FindRight(TestQuestion question) => question.Answer switch
    {
        MultipleChoiceAnswer answer => answer.Choices.Where(choice => !answer.IsCorrect(choice) && IsAlsoRight(choice, (WordQuestion)question)),
        QuestionAnswerByBlocks answer => answer.SentenceByBlocks.GetBlocks().Where(static block => block.IsParasite)
            .Where(spare => answer.SentenceByBlocks.GetBlocks().Any(block => !block.IsParasite && CanReplace(spare, block, ((IExempleSentence)question).ExempleSentence)))
            .Select(static block => block.ToString()),
        _ => [],
    };

    private bool IsAlsoRight(string choice, WordQuestion question)
    {
        var (entry, word) = ((DictionaryEntry)question.Topic, question.JapaneseWord);
        // What counts as right depends on what the player sees. Where a reading is shown, another
        // spelling with that reading is right; where a spelling is shown, another of its readings
        // is. The remaining kinds fall to the last arm, which consults the table for the sentence
        // and for the word, then the synonyms.
        return question switch
        {
            KanjiFromReadingMultipleChoiceQuestion => _writings[word.Reading].Contains(choice) || Listed($"{entry.Key}/{word.Word}").Contains(choice),
            WordReadingMultipleChoiceQuestion or WordReadingWithoutExempleMultipleChoiceQuestion or WordReadingAmongOtherWordsMultipleChoiceQuestion =>
                _readings[word.Word].Contains(choice),
            KatakanaFromReadingMultipleChoiceQuestion => false,
            WordFromImageMultipleChoiceQuestion => Listed(entry.Key).Intersect(_readings[choice]).Any() || IsSynonym(choice, entry),
            _ => (question is IExempleSentence { ExempleSentence.Key: var key } ? Listed($"{key}/{word.Reading}") : [])
                    .Concat(Listed($"{entry.EquivalentWordKey ?? entry.Key}/{word.Reading}"))
                    .Any(right => right == choice || _writings[right].Contains(choice))
                || IsSynonym(choice, entry),
        };
    }

    /// <summary>True for the word in its other spelling, a synonym, and what the table lists.</summary>
    private bool CanReplace(JapaneseSentenceBlock spare, JapaneseSentenceBlock block, ExempleSentence sentence)
    {
        // Blocks that don't resolve to a word can't be compared, so they count as no replacement.
        if (spare.GetJapaneseWord(Dictionaries, useCache: true) is not { } offered || block.GetJapaneseWord(Dictionaries, useCache: true) is not { } word)
            return false;

        // The table is tried with the sentence key first and with the keys of the block's own
        // entries last, so an exception can hold for one sentence or for a word wherever it
        // stands.
        return offered.Reading == word.Reading || Listed($"{sentence.Key}/{word.Reading}").Contains(offered.Reading)
            || word is DictionaryEntry entry && IsSynonym(offered.Word, entry)
            || block.ExtractDictionaryEntryKeys()?.Any(key => Listed($"{key}/{word.Reading}").Contains(offered.Reading)) == true;
    }

    /// <summary>
    /// Matches the spelling or the reading of the synonym. Word searches the words that may be
    /// asked, so a key it doesn't find is skipped.
    /// </summary>
    private bool IsSynonym(string choice, DictionaryEntry entry) => entry.SynonymKeys.Any(key => Word(key) is { } synonym && (synonym.Word.Word == choice || synonym.Reading == choice));

    /// <summary>
    /// A key without a row gives an empty array; otherwise the AlsoRight cell is split at its
    /// commas.
    /// </summary>
    private static string[] Listed(string key) => Assets.Load<Table>("Tables/also_right").Find(key)?["AlsoRight"].Split(',') ?? [];
}
