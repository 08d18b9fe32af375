/*
 * Records each score in the save data before sending it, so that a score which doesn't arrive is
 * still marked as unsent. Scores below the leaderboard's minimum are recorded but not sent. When
 * the save data loads, a score still marked goes through the same path again.
 */
namespace PlayFabHelper;

/// <summary>Takes the scores for one leaderboard. What could not be sent is tried again whenever the slot loads.</summary>
public sealed class LeaderboardUpdater : Component
{
    [Authored] private LeaderboardData _leaderboard = null!;
    [Authored] private PlayFabLeaderboardSaveDataHolder _leaderboardSavedData = null!;
    [Authored] private bool _checkRefreshOnStart = true;

    public void SendScoreToLeaderboard(int score)
    {
        _leaderboardSavedData.UpdateScore(_leaderboard, score);
        if (!_leaderboard.IsScoreHighEnough(score))
            return;

        // An answer of false is filtered out, which leaves the mark in place for the next load.
        PlayFabManager.SendLeaderboardScore(_leaderboard, score)
            .Take(1)
            .Where(static isSent => isSent)
            .Subscribe(_ => _leaderboardSavedData.MarkLeaderboardScoreAsDirty(_leaderboard, isDirty: false))
            .AddTo(this);
    }

    protected override void OnStarted()
    {
        if (_checkRefreshOnStart)
            _leaderboardSavedData.OnDataLoaded.Subscribe(_ => OnLeaderboardSaveDataLoaded()).AddTo(this);
    }

    private void OnLeaderboardSaveDataLoaded()
    {
        if (_leaderboardSavedData.IsScoreDirty(_leaderboard))
            SendScoreToLeaderboard(_leaderboardSavedData.GetScore(_leaderboard));
    }
}
