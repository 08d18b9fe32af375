/*
 * Plays sounds in answer to minigame events. The base class finds the audio source and subscribes
 * to Sounds each time it is enabled. A subclass supplies the stream, in which it replaces each
 * event with its authored sound.
 */
using Tools;

namespace Minigames;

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

    /// <summary>
    /// Steps up to 1 are silent, so moving from step 1 to 2 gives the first sound.
    /// </summary>
    protected override Observable<GameSound?> Sounds => _step.Property.Where(static step => step > 1).Select(_ => _success);
}
