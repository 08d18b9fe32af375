/*
 * Sends the sum of the best battle scores whenever a best score is updated. The event's own value
 * is ignored, so updates merged by OncePerFrame still send the full total.
 */
using PlayFabHelper;

/// <summary>Ranks players by the sum of their best scores.</summary>
public sealed class BattleLeaderboardUpdater : Component
{
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;

    private LeaderboardUpdater _updater = null!;

    protected override void OnCreated()
    {
        _updater = this.Get<LeaderboardUpdater>()!;
        _battleSavedData.OnBattleScoreUpdated
            .OncePerFrame()
            .Subscribe(_ => _updater.SendScoreToLeaderboard(_battleSavedData.GetTotalScore()))
            .AddTo(this);
    }
}
