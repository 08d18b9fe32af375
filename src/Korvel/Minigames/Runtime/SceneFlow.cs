using Analytics;
using SceneTools;
using Tools;

namespace Minigames;

// Components that open, pause and close the scene of a minigame.

public sealed class MinigameInitializer : MinigameComponent
{
    protected override void OnCreated() => _events.ArriveOnGame();
}

public sealed class GameStateAutoSetter : MinigameComponent
{
    [Authored] private GameState _state;

    protected override void OnStarted() => _events.SetState(_state);
}

public sealed class MinigameAutoStarter : MinigameComponent
{
    protected override void OnStarted() => After.Frames(1).Subscribe(_ => _events.StartGame()).AddTo(this);
}

/// <summary>Pauses when the window loses the focus. Only the player resumes.</summary>
public sealed class AutoPauser : MinigameComponent
{
    protected override void OnStarted() => ApplicationFocusEventsHandler.OnApplicationLooseFocusOrPauseObservable
        .QuietFrames(1)
        .Where(static isAway => isAway)
        .Subscribe(_ => _events.PauseGame())
        .AddTo(this);
}

public sealed class MinigameSceneUnloader : MinigameComponent
{
    protected override void OnStarted() => _events.OnEntered(GameState.Leaving)
        .Subscribe(static _ => AdditionalSceneLoader.Instance.UnloadCurrentAdditionalScene(transitionIn: true, transitionOut: false))
        .AddTo(this);
}

/// <summary>Reports the duration of each round to analytics.</summary>
public sealed class MinigameDurationLogger : MinigameComponent
{
    [Authored] private MinigameData _minigame = null!;
    [Authored] private GameClock _clock = null!;

    protected override void OnStarted() => _events.OnEntered(GameState.GameOver)
        .Subscribe(_ => AnalyticsManager.CurrentPlatform.LogEvent("game_" + _minigame.Key, _clock.ElapsedTimeSeconds))
        .AddTo(this);
}

/// <summary>Makes the camera on its object render after the world's camera.</summary>
public sealed class MinigameCameraDepthHandler : Component
{
    private Camera _camera = null!;

    protected override void OnCreated() => _camera = this.Get<Camera>()!;

    protected override void OnEnabled() => _camera.Depth = 99;

    protected override void OnDisabled() => _camera.Depth = -1;
}
