/*
 * Checks which words a battle picks and whether a question can be made for each word a test may
 * meet. Choose runs the real selection with the game's own battles and dictionary, with or without
 * saved reviews; the other tests pass words and allowed question types to Ask and compare the
 * counts.
 */
namespace Tests.JapaneseTestTests;

/// <summary>A battle asks words of its own place, then those that are due for review, and never what comes later in the story.</summary>
public sealed class WordsOfBattles : QuestionTest
{
    private static LearningWordsSaveDataHolder Reviews => Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews");

    [Fact]
    public void A_third_comes_from_its_place_and_the_others_from_the_reviews()
    {
        // Words of later prefectures are put into the reviews too, so that the range check at the
        // end shows they are left out.
        foreach (var word in Words.Where(word => word.Prefecture != 2))
            Reviews.AddNewWord(word.Key, save: false);

        var words = Choose("kuroda", Reviews);

        Assert.Equal(30, words.Distinct().Count());
        // 10 of 30 words is the third from the battle's own place.
        Assert.Equal(10, words.Count(word => word.Prefecture == 2));
        Assert.All(words, word => Assert.InRange(word.Prefecture, 0, 2));
    }

    [Fact]
    public void Without_reviews_all_come_from_its_place()
    {
        var words = Choose("velmira", null);

        Assert.Equal(20, words.Distinct().Count());
        Assert.All(words, word => Assert.True(word is { Prefecture: 2, Group: <= 5 } && word.Word.HasKanji, word));
    }

    [Fact]
    public void Every_battle_can_ask_the_words_that_have_no_sentence()
    {
        // Battles that ask only conjugation are skipped; all others are read from the folder, so a
        // new file is covered without a change here.
        foreach (var file in Directory.GetFiles(Path.Combine(Assets.Root, "Battles/Tests")))
            if (Assets.Load<BattleTestConfigData>("Battles/Tests/" + Path.GetFileNameWithoutExtension(file)) is { OnlyConjugation: false } config)
            {
                var numbers = Array.FindAll(Words, word => DictionaryEntryKeys.HasNoMainExempleSentence(word.Key) && (!config.OnlyKanji || word.Word.HasKanji));
                Assert.NotEmpty(numbers);
                // Equal lengths mean that no word was left without a question.
                Assert.Equal(numbers.Length, Ask(numbers, config.AllowedQuestions).Length);
            }
    }

    [Theory, InlineData("Vocabulary", false), InlineData("Kanji", true)]
    public void A_focus_test_can_ask_every_word(string kind, bool onlyKanji)
    {
        var words = Array.FindAll(Words, word => !word.IsGrammar && (!onlyKanji || word.Word.HasKanji));
        Assert.Equal(words.Length, Ask(words, Assets.Load<FocusTestType>("Tests/Focus/" + kind).AllowedQuestions).Length);
    }

    [Theory]
    [InlineData("K00166", "ten")]
    [InlineData("K01006", "ten (things)")]
    public void Words_that_are_written_alike_are_told_apart_and_take_both_readings(string key, string meaning)
    {
        // Only this question type is allowed, so the meaning has to appear as the hint. Both
        // entries accept either reading, as the spelling alone cannot tell them apart.
        var question = Ask(key, null, TestQuestionType.WordReadingOpenWithoutExempleSentence)!;

        Assert.Equal(meaning, Assert.IsType<TextQuestionWithHintStatement>(question.Statement).Hint);
        Assert.True(question.Answer.IsCorrect("じゅう") && question.Answer.IsCorrect("とお"));
    }

    private DictionaryEntry[] Choose(string battle, LearningWordsSaveDataHolder? reviews) => BattleTestGenerationUtils.GetWordsForBattle(
        Assets.Load<BattleData>("Story/Battles/" + battle), Assets.Load<JapaneseWordDictionary>("Text/Words"), Forms, reviews);
}
