/// <summary>The test of a battle: each question is asked once, wrong answers cost lives, and finishing quickly scores more.</summary>
public sealed class BattleTest(TestQuestion[] questions, BattleTestConfigData configData) : LanguageTest(questions), IFailableTest, IScorableTest
{
    private readonly BattleTestConfigData _testConfig = configData;

    /// <summary>Asks one question about each word.</summary>
    public BattleTest(
        DictionaryEntry[] testedElements, BattleTestConfigData configData, DictionaryEntry[] all, Dictionary<char, KanjiEntry> kanjiPool,
        ExempleSentence[] exempleSentences, HashSet<char> kanaPool, JapaneseWordsDictionaries dictionaries,
        HashSet<UnlockableConjugationForm> conjugationForms)
        : this(GenerateQuestions(configData, testedElements, all, kanjiPool, exempleSentences, kanaPool, dictionaries, conjugationForms), configData) { }

    /// <summary>
    /// Static because the constructor calls it in its initializer, before an instance exists.
    /// </summary>
    public static TestQuestion[] GenerateQuestions(
        IJapaneseTestConfig config, DictionaryEntry[] testedElements, DictionaryEntry[] all, Dictionary<char, KanjiEntry> kanjiPool,
        ExempleSentence[] exempleSentences, HashSet<char> kanaPool, JapaneseWordsDictionaries dictionaries,
        HashSet<UnlockableConjugationForm> conjugationForms) =>
        JapaneseTestGenerationUtils.GenerateOneQuestionPerEntries(
            config, testedElements, all, kanjiPool, exempleSentences, kanaPool, dictionaries, conjugationForms);

    public override bool IsQuestionFinished(TestQuestion question) => question.IsAlreadyAnswered;

    /// <summary>
    /// The multiplier scales the questions' standard duration, so 60 seconds at a multiplier of 2
    /// become 120. Both the countdown of BattleTimer and the score use this limit.
    /// </summary>
    public override float GetDurationSeconds() => _testConfig.DurationMultiplier * base.GetDurationSeconds();

    public int GetTotalAttemptNumber() => _testConfig.InitLife;

    /// <summary>
    /// Counted from the wrong answers on each call, so no separate life counter has to be kept in
    /// step. With 3 lives, the third wrong answer gives 0.
    /// </summary>
    public int GetRemainingAttemptNumber() => _testConfig.InitLife - GetWrongAnswersCount();

    /// <summary>
    /// Judged by stars rather than lives, so a finished test with lives left still fails when its
    /// score earns no star.
    /// </summary>
    public bool IsFailed() => GetStars() == 0;

    /// <summary>
    /// Running out of lives, giving up, or running out of time with open questions all score 0.
    /// IsFinished is tested before the finish time is read, so an unfinished test never reaches the
    /// subtraction.
    /// </summary>
    public int GetScore() => GetRemainingAttemptNumber() > 0 && AreAllQuestionsAnswered() && IsFinished
        ? ComputeFinishedTestScore((float)(TestFinishTime - TestStartTime))
        : 0;

    public int GetStars() => BattleScoreUtils.GetStarsNumberFromScore(GetScore());

    /// <summary>
    /// Scores any duration it is given and doesn't check that the test is over; GetScore makes that
    /// check first.
    /// </summary>
    public int ComputeFinishedTestScore(float testDurationSec) => BattleScoreUtils.GetScoreFromBattle(
        testDurationSec, GetDurationSeconds(), GetUniqueQuestionFinishedCount(), TotalQuestions, GetWrongAnswersCount());
}
