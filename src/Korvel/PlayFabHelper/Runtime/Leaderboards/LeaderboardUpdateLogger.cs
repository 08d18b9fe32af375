/*
 * Subscribes to the manager's leaderboard errors on start and forwards only the error's name to
 * analytics, until the component is destroyed.
 */
using Analytics;

namespace PlayFabHelper;

/// <summary>Reports every score that the backend refuses.</summary>
public sealed class LeaderboardUpdateLogger : Component
{
    public static void LogError(PlayFabError error) => AnalyticsManager.CurrentPlatform.LogEvent("LeaderboardUpdateFail", error.Name);

    protected override void OnStarted() => PlayFabManager.Instance.OnLeaderboardUpdatedError.Subscribe(LogError).AddTo(this);
}
