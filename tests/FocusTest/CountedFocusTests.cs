/*
 * Checks how words are picked for a kanji test and which finished focus tests are counted. The
 * tests are built directly from the game's words and sentences, without a screen, and handed to
 * the save holder as completed. The constructor initialises the sentence dictionary first, because
 * the questions draw on it.
 */
namespace Tests.FocusTestTests;

public sealed class CountedFocusTests : GameTest
{
    private static readonly TestQuestionType[] Everything = Enum.GetValues<TestQuestionType>();

    public CountedFocusTests() => Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences").Init();

    private static DictionaryEntry[] Words => Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues();

    /// <summary>
    /// The high limits for prefecture and group open sentences without any saved progress.
    /// </summary>
    private static ExempleSentence[] Sentences => Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences").GetUnlockedExempleSentences(99, 99);

    private static JapaneseWordsDictionaries Dictionaries => Assets.Load<JapaneseWordsDictionaries>("Dictionary/All");

    [Fact]
    public void A_kanji_test_asks_a_word_for_each_kanji_and_then_others()
    {
        // The first words follow the order of the kanji, one for each, and the rest of the five
        // may contain either.
        var words = FocusKanjiTest.GetWordsForKanjiTest(['水', '人'], Words, 5);
        Assert.Equal(5, words.Distinct().Count());
        Assert.Contains('水', words[0].Word.Word);
        Assert.Contains('人', words[1].Word.Word);
        Assert.All(words, static word => Assert.True(word.Word.Word.Contains('水') || word.Word.Word.Contains('人')));
        // Each kanji gets its word even if fewer are asked for: two kanji and a limit of 1 give 2
        // words. Without words to choose from the result is empty.
        Assert.Equal(2, FocusKanjiTest.GetWordsForKanjiTest(['水', '人'], Words, 1).Length);
        Assert.Empty(FocusKanjiTest.GetWordsForKanjiTest(['水'], [], 5));
    }

    [Fact]
    public void Tests_of_chosen_words_do_not_count()
    {
        var slot = $"{Files.DataFolder}/slot";
        Directory.CreateDirectory(slot);
        var count = Assets.Load<FocusTestSavedDataHolder>("Saves/FocusTests");
        count.Load(slot);
        var done = 0;
        count.OnFocusTestDone.Subscribe(_ => done++);

        // Takes a grammar entry that occurs in some sentence, so that a question can be built on
        // one.
        var grammar = Words.First(static word => word.IsGrammar && Sentences.Any(sentence => sentence.AllDictionaryEntryKeys.Contains(word.Key)));
        var grammarTest = new FocusGrammarTest(new FocusGrammarTestConfig(Everything, 1), grammar, Words, [], Sentences, [], Dictionaries, []);
        Assert.Same(grammar, Assert.Single(grammarTest.GetQuestions()).Topic);
        // The same test object counts each time it is completed.
        count.FocusTestCompleted(grammarTest);
        count.FocusTestCompleted(grammarTest);
        count.FocusTestCompleted(new FocusKanjiTest(new FocusKanjiTestConfig(Everything, 1, ['水']), Words, [], Sentences, [], Dictionaries, []));
        count.FocusTestCompleted(new FocusVocabularyTest(new FocusVocabularyTestConfig(Everything, 1, [Words[0]]), Words, [], Sentences, [], Dictionaries, []));
        // Four tests were completed, but the vocabulary test neither raises the total nor fires
        // the event, which leaves 3.
        Assert.Equal((3, 3), (count.TotalFocusTestCount, done));
        // The stored numbers add up to the same total: 0 + 2 + 1.
        Assert.Equal("""{"C":0,"G":2,"K":1}""", count.ReadSaveFileContent(slot));
    }
}
