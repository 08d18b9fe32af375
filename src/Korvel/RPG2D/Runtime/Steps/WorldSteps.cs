using ActionSequence;
using Audio;
using Dialogue;
using SpeechBubbles;
using Tools;
using Tools2D;

namespace RPG2D;

// What happens to people, camera and music in a scene of the story.

public sealed class MuteMusicAction : InstantAction
{
    [Authored] private bool _mute;

    public override void SkipAction()
    {
        if (_mute)
            GameMusicPlayer.Instance?.Mute();
        else
            GameMusicPlayer.Instance?.UnMute();
    }
}

public sealed class PlayMusicAction : InstantAction
{
    [Authored] private AudioClip _music = null!;

    public override void SkipAction() => GameMusicPlayer.Instance?.PlayMusic(_music, forceAddToStack: false);
}

/// <summary>Ends the music of the sequence, so that the one below is heard again. A skip after it would end that one too: it belongs last.</summary>
public sealed class ResumeBackgroundMusicAction : DelayedAction
{
    [Authored] private float _delaySec;

    protected override float DelaySec => _delaySec;

    public override void SkipAction() => GameMusicPlayer.Instance?.StopCurrentMusic();
}

/// <summary>A step that does what a skip does, a while later.</summary>
public abstract class DelayedAction : BaseAction
{
    protected abstract float DelaySec { get; }

    public override Observable<Unit> PerformAction() => Later(SkipAction);

    public abstract override void SkipAction();

    protected Observable<Unit> Later(Action action)
    {
        if (DelaySec > 0)
            return After.Seconds(DelaySec).Do(_ => action());

        action();
        return Done;
    }
}

public sealed class SetCameraTargetAction : BaseAction
{
    [Authored] private CameraTargetFollowerWithinConstraintArea _cameraFollower = null!;
    [Authored] private SceneObject _target = null!;
    [Authored] private float _transitionDurationSec;
    [Authored] private Easing _transitionEase = Easing.InOutQuad;
    /// <summary>Does not wait until the camera has arrived.</summary>
    [Authored] private bool inParallel;

    public override Observable<Unit> PerformAction()
    {
        _cameraFollower.SetTarget(_target, _transitionDurationSec, _transitionEase);
        return After.Seconds(inParallel ? 0 : _transitionDurationSec);
    }

    public override void SkipAction() => _cameraFollower.SetTarget(_target);
}

public sealed class SetDirectionAction : DelayedAction
{
    [Authored] private DirectionDataContainer _directionData = null!;
    [Authored] private Direction2D _direction;
    [Authored] private float _delay;

    protected override float DelaySec => _delay;

    public override void SkipAction() => _directionData.SetDirection(_direction);
}

/// <summary>Lets somebody look to where another one is when the step begins.</summary>
public sealed class SetDirectionTowardsAction : DelayedAction
{
    [Authored] private DirectionDataContainer _directionData = null!;
    [Authored] private SceneObject _target = null!;
    [Authored] private float _delay;

    protected override float DelaySec => _delay;

    public override Observable<Unit> PerformAction()
    {
        var direction = FindDirection();
        return Later(() => _directionData.SetDirection(direction));
    }

    public override void SkipAction() => _directionData.SetDirection(FindDirection());

    private Direction2D FindDirection() => (_target.Transform.Position - _directionData.Transform.Position).ToDirection();
}

public sealed class ShowSpeechBubbleAction : BaseAction
{
    [Authored] private float _delaySec;
    [Authored] private BubbleSpeaker _speaker = null!;
    /// <summary>Without one, the speaker says something of their own.</summary>
    [Authored] private Optional<BubbleDialogue> _dialogue;

    public override Observable<Unit> PerformAction() =>
        (_dialogue.Enabled ? _speaker.SpeakObservable(_dialogue.Value) : _speaker.SpeakObservable()).DelayInSec(_delaySec);

    public override void SkipAction() => _speaker.Cancel();
}

public sealed class StartFollowAction : InstantAction
{
    [Authored] private TargetFollowWalkerAI _follower = null!;
    [Authored] private SceneObject _target = null!;

    public override void SkipAction() => _follower.FollowTarget(_target);
}

public sealed class StopFollowAction : InstantAction
{
    [Authored] private TargetFollowWalkerAI _follower = null!;

    public override void SkipAction() => _follower.Stop();
}

/// <summary>Lets somebody speak with the player. Who breaks the dialogue off skips the sequence.</summary>
public sealed class StartNPCDialogueAction : BaseAction
{
    [Authored] private DialogueNodeData _dialogue = null!;
    [Authored] private NPCData _npc = null!;

    public override Observable<Unit> PerformAction() => NPCDialogueManager.Instance
        .StartNPCDialogueObservable(_dialogue, _npc)
        .Select(static wasHeld => wasHeld ? Done : Observable.Throw<Unit>(new OperationCanceledException("Dialogue was cancelled.")))
        .Switch();

    public override void SkipAction() => DialogueManager.Instance?.CancelDialogue();
}

/// <summary>Lets somebody spin. A skip leaves them alone, because spinning is nothing that lasts.</summary>
public sealed class StartSpinAction : BaseAction
{
    [Authored] private DirectionDataContainer _direction = null!;

    public override Observable<Unit> PerformAction()
    {
        _direction.SetIsSpinning(true);
        return Done;
    }
}

public sealed class StopSpinAction : InstantAction
{
    [Authored] private DirectionDataContainer _direction = null!;

    public override void SkipAction() => _direction.SetIsSpinning(false);
}
