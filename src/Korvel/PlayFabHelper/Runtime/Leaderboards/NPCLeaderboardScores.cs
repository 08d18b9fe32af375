namespace PlayFabHelper;

/// <summary>Rows of story characters, which are ranked among the players.</summary>
public abstract class NPCLeaderboardScores : DataAsset
{
    /// <summary>Returns a new list on every call.</summary>
    public abstract List<ILeaderboardEntry> GetLeaderboardEntries();
}
