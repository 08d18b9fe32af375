/*
 * Listens for the end of rounds and lets only some of them through to the leaderboard component,
 * which is looked up at creation so that it is ready for the subscription.
 */
using Minigames;
using PlayFabHelper;

namespace SocialMinigames;

/// <summary>When a round ends, hands a best score to the <see cref="LeaderboardUpdater"/> on its object.</summary>
public sealed class MinigameLeaderboardUpdater : Component
{
    [Authored] private MinigameData _minigame = null!;
    [Authored] private MinigameSavedDataHolder _savedData = null!;
    [Authored] private MinigameEvents _events = null!;
    [Authored] private GameScoreVariable _score = null!;
    [Authored] private ZenModeReactiveVariable? _zenMode;

    private LeaderboardUpdater _updater = null!;

    protected override void OnCreated() => _updater = this.Get<LeaderboardUpdater>()!;

    /// <summary>
    /// A missing zen mode variable counts as off, because null != true holds. A score of 0 is not
    /// sent.
    /// </summary>
    protected override void OnStarted() => _events.OnRoundEnded
        .Where(_ => _zenMode?.Value != true && _score.Value > 0 && _savedData.IsBestScore(_minigame.Key, _score.Value))
        .Subscribe(_ => _updater.SendScoreToLeaderboard(_score.Value))
        .AddTo(this);
}
