/*
 * Fits the music and sounds to the state of the minigame. MinigameMusicPlayer chooses the track
 * and volume at each state change, while MusicSpeedModifier combines a subclass's pitch with the
 * state and sends the result to the same GameMusicPlayer. The sound handlers work apart from
 * these: each maps an event stream to a sound, which their base class plays.
 */
using Audio;
using Tools;

namespace Minigames;

/// <summary>Plays one track before the round and another during it, pushed on the music stack over the world's music.</summary>
public sealed class MinigameMusicPlayer : MinigameComponent
{
    [Authored] private AudioClip _gameRunningMusic = null!;
    [Authored] private AudioClip _gameIntroMusic = null!;

    protected override void OnStateChanged(GameState state)
    {
        // Init leaves the music as it is, and without a GameMusicPlayer nothing happens.
        if (state == GameState.Init || GameMusicPlayer.Instance is not { } player)
            return;

        // Neither track is stopped here, so the running track is still there when a paused round
        // goes on and the volume is restored below.
        if (state is GameState.Paused or GameState.GameOver)
        {
            player.StartBackgroundMode();
            return;
        }

        player.RestoreDefaultVolume();
        // The running track ends in every state but Started that gets this far. The intro isn't
        // stopped when the round starts, only on leaving, when both tracks are removed.
        if (state != GameState.Started)
            player.Stop(_gameRunningMusic);
        if (state == GameState.Leaving)
            player.Stop(_gameIntroMusic);
        else
            player.PlayMusic(state == GameState.Started ? _gameRunningMusic : _gameIntroMusic, forceAddToStack: false);
    }
}

/// <summary>Changes the pitch of the music while the game is being played.</summary>
public abstract class MusicSpeedModifier : MinigameComponent
{
    [Authored] protected GameClock _clock = null!;

    protected abstract ReadOnlyReactiveValue<float> CurrentPitch { get; }

    /// <summary>
    /// Outside Started the pitch is 1, so pausing or ending a round during the warning brings back
    /// the normal speed.
    /// </summary>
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

    /// <summary>
    /// With a limit of 60 seconds and a warning fraction of 0.25, the pitch is 1.2 from second 45
    /// on, when 15 seconds remain.
    /// </summary>
    protected override ReadOnlyReactiveValue<float> CurrentPitch => _timeLimit.IsShortOn(_clock).Derive(static isShort => isShort ? Pitch : 1);
}

/// <summary>Plays a sound on the audio source of its object at every event of a stream.</summary>
public abstract class EventSoundHandler : Component
{
    protected abstract Observable<GameSound?> Sounds { get; }

    protected virtual bool StopsCurrent => true;

    protected override void OnEnabled()
    {
        var source = this.Get<AudioSource>()!;
        Sounds.Subscribe(sound => source.PlayGameSound(sound, StopsCurrent)).AddToEnabled(this);
    }
}

public sealed class GameOverSoundHandler : EventSoundHandler
{
    [Authored] private GameSound? _gameOverSound;
    [Authored] private MinigameEvents _events = null!;

    protected override Observable<GameSound?> Sounds => _events.OnEntered(GameState.GameOver).Select(_ => _gameOverSound);
}

public sealed class MinigameFailSoundHandler : EventSoundHandler
{
    [Authored] private GameSound? _fail;
    [Authored] private MinigameEvents _events = null!;

    protected override Observable<GameSound?> Sounds => _events.OnFail.Select(_ => _fail);
}

public sealed class MinigameStepSuccessSoundHandler : EventSoundHandler
{
    [Authored] private GameSound? _success;
    [Authored] private IntReactiveVariable _step = null!;

    protected override Observable<GameSound?> Sounds => _step.Property.Where(static step => step > 1).Select(_ => _success);
}
