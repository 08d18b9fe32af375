/*
 * Turns the selections held by the data containers above this component into a test. GenerateTest
 * compares the chosen type with the authored assets and hands the matching material to the
 * inherited Generate methods, which add the player's saved knowledge. Vocabulary and kanji fall
 * back on random known material when nothing is picked, while grammar and conjugation yield null
 * without a selected word or word kind.
 */
using Tools;

/// <summary>Generates the focus test configured in the parent <see cref="FocusTestDataContainer"/>.</summary>
public sealed class FocusTestGenerator : KnowledgeBasedTestGenerator
{
    [Authored] private FocusTestType _grammar = null!;
    [Authored] private FocusTestType _conjugation = null!;
    [Authored] private FocusTestType _kanji = null!;
    [Authored] private FocusTestType _vocabulary = null!;

    private static int NQuestions => GameOptions.Instance.TestQuestionNumber.Value;

    public override LanguageTest? GenerateTest()
    {
        var settings = this.GetAbove<FocusTestDataContainer>()!;
        var type = settings.TestTypeProperty.Value;
        if (type == _vocabulary)
            return GenerateVocabularyTest(GetWords(), type.AllowedQuestions);
        if (type == _kanji)
            return GenerateKanjiTest(GetKanji(), NQuestions, type.AllowedQuestions);
        if (type == _grammar && this.GetAbove<WordListDataContainer>()!.SelectedWord.Value is { } word)
            return GenerateGrammarTest(word, type.AllowedQuestions, NQuestions);
        // The selected forms are copied into new arrays, so later changes to the container's lists
        // don't reach the arguments passed here.
        if (type == _conjugation && settings.ConjugableTypeProperty.Value is { } conjugable)
            return GenerateConjugationTest(NQuestions, type.AllowedQuestions, conjugable, [.. settings.OriginConjugationForms], [.. settings.DestinationConjugationForms]);
        return null;
    }

    private DictionaryEntry[] GetWords() => OrRandom(this.GetAbove<DictionaryEntryListDataContainer>()!.List, _wordSavedData.GetVocabularyWords());

    private char[] GetKanji() =>
        OrRandom(this.GetAbove<KanjiModelListDataContainer>()!.List.Select(static kanji => kanji.KanjiEntry.Kanji), _wordSavedData.KanjiUnlockedReactiveCollection);

    /// <summary>
    /// Three picked items give exactly those three, even when NQuestions is 10; only an empty pick
    /// draws NQuestions random known ones. Any and the spread both enumerate picked, so it must be
    /// repeatable.
    /// </summary>
    private static T[] OrRandom<T>(IEnumerable<T> picked, IEnumerable<T> known) => picked.Any() ? [.. picked] : [.. known.PickNRandomElements(NQuestions)];
}
