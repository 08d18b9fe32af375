namespace PlayFabHelper;

/// <summary>The way to the game's server. The game has none, so nothing is ever sent.</summary>
public static class PlayFabManager
{
    /// <summary>Tells once whether the server has taken the score.</summary>
    public static Observable<bool> SendLeaderboardScore(LeaderboardData leaderboard, int score) => Observable.Return(false);
}
