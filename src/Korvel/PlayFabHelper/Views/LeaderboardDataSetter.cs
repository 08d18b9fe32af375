/*
 * On start, writes the authored leaderboard into the variable, replacing whatever was selected
 * there before.
 */
namespace PlayFabHelper;

/// <summary>Selects its leaderboard when it starts.</summary>
public sealed class LeaderboardDataSetter : Component
{
    [Authored] private LeaderboardData _leaderboard = null!;
    [Authored] private ReactiveLeaderboardVariable _variable = null!;

    protected override void OnStarted() => _variable.SetValue(_leaderboard);
}
