/*
 * After each slot load it waits, then logs in unless already logged in. The score condition is
 * tested after the delay, so it sees the scores as they are then, not at loading.
 */
using SaveSystem;
using Tools;

namespace PlayFabHelper;

/// <summary>Logs in a moment after a slot has loaded.</summary>
public sealed class PlayFabLoginAfterSaveLoaded : Component
{
    [Authored] private float _delaySec = 2;
    [Authored] private bool _onlyIfHasLeaderboardScore;
    [Authored] private PlayFabLeaderboardSaveDataHolder _leaderboardSaveData = null!;

    protected override void OnStarted() => SaveManager.Instance.OnDataLoaded
        .DelayInSec(_delaySec)
        .Where(_ => !_onlyIfHasLeaderboardScore || _leaderboardSaveData.HasScores)
        .Subscribe(_ => PlayFabManager.Instance.LoginIfNeeded().OnOutcome(static _ => { }).AddTo(this))
        .AddTo(this);
}
