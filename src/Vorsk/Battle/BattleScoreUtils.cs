/// <summary>Computes the score and the stars of a battle.</summary>
public static class BattleScoreUtils
{
    public const int ThreeStarsScore = 1500;
    public const float MinSuccessRate = 0.5f;
    public const float TwoStarsSuccessRate = 0.75f;
    public const float DeltaFromMaxRate = 0.1f;
    public const float DeltaFromMinRate = 0.05f;
    public const float TimerCoeff = 0.5f;

    private const float FloorRate = MinSuccessRate + DeltaFromMinRate;

    /// <summary>A faster test scores more; one mistake limits the result to two stars, and more mistakes to one.</summary>
    /// <param name="testDuration">The seconds that the player took.</param>
    /// <param name="testStandardDuration">The time limit in seconds.</param>
    public static int GetScoreFromBattle(float testDuration, float testStandardDuration, int questionsFinished, int totalQuestions, int mistakes)
    {
        if (totalQuestions == 0)
            return 0;

        var rate = (questionsFinished - mistakes) / (float)totalQuestions;
        if (rate <= MinSuccessRate)
            return 0;

        var speed = testStandardDuration / testDuration * rate * TimerCoeff;
        var cap = mistakes switch
        {
            <= 0 => float.PositiveInfinity,
            1 => 1 - DeltaFromMaxRate,
            _ => TwoStarsSuccessRate - DeltaFromMaxRate,
        };
        return (int)MathF.Round((speed < FloorRate ? FloorRate : Math.Min(speed, cap)) * ThreeStarsScore);
    }

    public static int GetStarsNumberFromScore(int score) => score switch
    {
        >= ThreeStarsScore => 3,
        >= (int)(ThreeStarsScore * TwoStarsSuccessRate) => 2,
        >= (int)(ThreeStarsScore * MinSuccessRate) => 1,
        _ => 0,
    };
}
