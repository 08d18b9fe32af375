using Audio;

namespace Minigames;

/// <summary>Changes the pitch of the music while the game is being played.</summary>
public abstract class MusicSpeedModifier : MinigameComponent
{
    [Authored] protected GameClock _clock = null!;

    protected abstract ReadOnlyReactiveValue<float> CurrentPitch { get; }

    protected override void OnStarted() => CurrentPitch
        .Derive(_events.GameStateProperty, static (pitch, state) => state == GameState.Started ? pitch : 1)
        .Subscribe(static pitch => GameMusicPlayer.Instance?.SetPitch(pitch))
        .AddTo(this);
}

/// <summary>Speeds the music up while the time is short.</summary>
public sealed class TimeLeftWarningMusicSpeedModifier : MusicSpeedModifier
{
    private const float Pitch = 1.2f;

    [Authored] private GameTimeLimitData _timeLimit = null!;

    protected override ReadOnlyReactiveValue<float> CurrentPitch => _timeLimit.IsShortOn(_clock).Derive(static isShort => isShort ? Pitch : 1);
}
