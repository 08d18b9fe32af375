namespace PlayFabHelper;

public sealed class LeaderboardSettings : DataAsset
{
    [Authored] private int _topResult = 10;

    /// <summary>How many ranks a leaderboard shows.</summary>
    public int TopResult => _topResult;
}
