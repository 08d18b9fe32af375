/// <summary>What a battle's score is worth.</summary>
public static class BattleScoreUtils
{
    public static int GetStarsNumberFromScore(int score) => score switch
    {
        >= 1500 => 3,
        >= 1125 => 2,
        >= 750 => 1,
        _ => 0,
    };
}
