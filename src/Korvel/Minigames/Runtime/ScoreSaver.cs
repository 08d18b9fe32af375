namespace Minigames;

/// <summary>
/// Saves the best score when a round ends, and already when it pauses, because a game in the background may be killed. A round in zen mode
/// only marks the game as played.
/// </summary>
public sealed class ScoreSaver : MinigameComponent
{
    [Authored] private MinigameData _minigame = null!;
    [Authored] private GameScoreVariable _score = null!;
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private ZenModeReactiveVariable? _zenMode;

    protected override void OnStarted() => _events.OnRoundEnded
        .Merge(_events.OnEntered(GameState.Paused).AsUnitObservable())
        .Subscribe(_ => _minigameSavedData.SaveScoreIfBest(_minigame.Key, _zenMode is { Value: true } ? 0 : _score.Value))
        .AddTo(this);
}
