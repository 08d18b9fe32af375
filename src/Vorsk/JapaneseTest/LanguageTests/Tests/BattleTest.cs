/// <summary>The test of a battle: each question is asked once, wrong answers cost lives, and a quick end is worth more.</summary>
public sealed class BattleTest(TestQuestion[] questions, BattleTestConfigData configData) : LanguageTest(questions), IFailableTest, IScorableTest
{
    private readonly BattleTestConfigData _testConfig = configData;

    /// <summary>
    /// One answer, right or wrong, finishes a question, unlike the base rule that repeats it until
    /// a correct one.
    /// </summary>
    public override bool IsQuestionFinished(TestQuestion question) => question.IsAlreadyAnswered;

    public override float GetDurationSeconds() => _testConfig.DurationMultiplier * base.GetDurationSeconds();

    public int GetTotalAttemptNumber() => _testConfig.InitLife;

    public int GetRemainingAttemptNumber() => _testConfig.InitLife - GetWrongAnswersCount();

    public bool IsFailed() => GetStars() == 0;

    /// <summary>
    /// Needs FinishTest first, which sets both the finish time and IsFinished. Before that, with a
    /// question unanswered or with no life left, the score is 0: with InitLife 3, the third wrong
    /// answer brings the remaining attempts to 0.
    /// </summary>
    public int GetScore() => GetRemainingAttemptNumber() > 0 && AreAllQuestionsAnswered() && IsFinished
        ? ComputeFinishedTestScore((float)(TestFinishTime - TestStartTime))
        : 0;

    public int GetStars() => BattleScoreUtils.GetStarsNumberFromScore(GetScore());

    private int ComputeFinishedTestScore(float testDurationSec) => BattleScoreUtils.GetScoreFromBattle(
        testDurationSec, GetDurationSeconds(), GetUniqueQuestionFinishedCount(), TotalQuestions, GetWrongAnswersCount());
}
