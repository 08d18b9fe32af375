/*
 * Provides sequence steps that steer music, camera, facing, speech, dialogue, following and
 * spinning. PerformAction plays a step and returns an observable that tells when it is over, while
 * SkipAction brings about the step's end state or cancels what is running. Many steps therefore
 * write only SkipAction: DelayedAction runs it after a delay in normal play, and the instant steps
 * put all their work there. The steps keep no progress of their own and act on the managers and
 * components they refer to.
 */
using ActionSequence;
using Audio;
using Dialogue;
using SpeechBubbles;
using Tools;
using Tools2D;

namespace RPG2D;

// Sequence actions for characters, camera and music.

public sealed class MuteMusicAction : InstantAction
{
    [Authored] private bool _mute;

    public override void SkipAction()
    {
        // Either way nothing happens when there is no music player.
        if (_mute)
            GameMusicPlayer.Instance?.Mute();
        else
            GameMusicPlayer.Instance?.UnMute();
    }
}

public sealed class PlayMusicAction : InstantAction
{
    [Authored] private AudioClip _music = null!;

    /// <summary>
    /// A skip starts the music too, so a later ResumeBackgroundMusicAction has this track to stop.
    /// </summary>
    public override void SkipAction() => GameMusicPlayer.Instance?.PlayMusic(_music, forceAddToStack: false);
}

/// <summary>Stops the sequence's music, so that the previous track resumes. Place it last: a skip after it would stop that track too.</summary>
public sealed class ResumeBackgroundMusicAction : DelayedAction
{
    [Authored] private float _delaySec;

    protected override float DelaySec => _delaySec;

    /// <summary>
    /// Runs after _delaySec in normal play, but at once on a skip.
    /// </summary>
    public override void SkipAction() => GameMusicPlayer.Instance?.StopCurrentMusic();
}

/// <summary>An action that applies its end state after a delay.</summary>
public abstract class DelayedAction : BaseAction
{
    protected abstract float DelaySec { get; }

    /// <summary>
    /// Override this when a value must be read at the start rather than after the delay, as
    /// SetDirectionTowardsAction does.
    /// </summary>
    public override Observable<Unit> PerformAction() => Later(SkipAction);

    public abstract override void SkipAction();

    protected Observable<Unit> Later(Action action)
    {
        // The action hangs on the returned observable, so it runs only if the caller is still
        // subscribed when the time is up.
        if (DelaySec > 0)
            return After.Seconds(DelaySec).Do(_ => action());

        // With a delay of zero or less, the action has already run when the method returns.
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
        // With a transition of 2 seconds the step takes 2 seconds, or 0 in parallel, while the
        // camera gets the full 2 seconds either way.
        return After.Seconds(inParallel ? 0 : _transitionDurationSec);
    }

    /// <summary>
    /// Passes no duration or easing, unlike normal play.
    /// </summary>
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

/// <summary>Turns a character towards the position another one has when the action starts.</summary>
public sealed class SetDirectionTowardsAction : DelayedAction
{
    [Authored] private DirectionDataContainer _directionData = null!;
    [Authored] private SceneObject _target = null!;
    [Authored] private float _delay;

    protected override float DelaySec => _delay;

    public override Observable<Unit> PerformAction()
    {
        // Found before the wait. If the target stands to the right and walks to the left during
        // the delay, the character still turns right.
        var direction = FindDirection();
        return Later(() => _directionData.SetDirection(direction));
    }

    /// <summary>
    /// A skip has no earlier reading to use, so it goes by where the target is now.
    /// </summary>
    public override void SkipAction() => _directionData.SetDirection(FindDirection());

    /// <summary>
    /// Target minus character points towards the target: from (2, 0) to (5, 0) gives (3, 0).
    /// </summary>
    private Direction2D FindDirection() => (_target.Transform.Position - _directionData.Transform.Position).ToDirection();
}

public sealed class ShowSpeechBubbleAction : BaseAction
{
    [Authored] private float _delaySec;
    [Authored] private BubbleSpeaker _speaker = null!;
    /// <summary>If unset, the speaker uses one of its own lines.</summary>
    [Authored] private Optional<BubbleDialogue> _dialogue;

    public override Observable<Unit> PerformAction() =>
        (_dialogue.Enabled ? _speaker.SpeakObservable(_dialogue.Value) : _speaker.SpeakObservable()).DelayInSec(_delaySec);

    /// <summary>
    /// A bubble leaves no end state behind, so a skip only silences the speaker.
    /// </summary>
    public override void SkipAction() => _speaker.Cancel();
}

public sealed class StartFollowAction : InstantAction
{
    [Authored] private TargetFollowWalkerAI _follower = null!;
    [Authored] private SceneObject _target = null!;

    /// <summary>
    /// Following goes on after the step, so a skipped sequence must start it as well.
    /// </summary>
    public override void SkipAction() => _follower.FollowTarget(_target);
}

public sealed class StopFollowAction : InstantAction
{
    [Authored] private TargetFollowWalkerAI _follower = null!;

    public override void SkipAction() => _follower.Stop();
}

/// <summary>Starts a dialogue with an NPC. Cancelling the dialogue skips the sequence.</summary>
public sealed class StartNPCDialogueAction : BaseAction
{
    [Authored] private DialogueNodeData _dialogue = null!;
    [Authored] private NPCData _npc = null!;

    /// <summary>
    /// Each result becomes an inner observable that Switch unwraps: true gives Done, while false
    /// gives an error that reaches whoever runs the sequence.
    /// </summary>
    public override Observable<Unit> PerformAction() => NPCDialogueManager.Instance
        .StartNPCDialogueObservable(_dialogue, _npc)
        .Select(static wasHeld => wasHeld ? Done : Observable.Throw<Unit>(new OperationCanceledException("Dialogue was cancelled.")))
        .Switch();

    /// <summary>
    /// Ends the dialogue that is open; without a dialogue manager it does nothing.
    /// </summary>
    public override void SkipAction() => DialogueManager.Instance?.CancelDialogue();
}

/// <summary>Makes a character spin until a <see cref="StopSpinAction"/>. Skipping it does nothing.</summary>
public sealed class StartSpinAction : BaseAction
{
    [Authored] private DirectionDataContainer _direction = null!;

    public override Observable<Unit> PerformAction()
    {
        // Only sets a state and reports Done at once, so later steps play while the character
        // spins.
        _direction.SetIsSpinning(true);
        return Done;
    }
}

public sealed class StopSpinAction : InstantAction
{
    [Authored] private DirectionDataContainer _direction = null!;

    /// <summary>
    /// Skipping clears the state too, so a spin begun before the skip does not outlast the
    /// sequence.
    /// </summary>
    public override void SkipAction() => _direction.SetIsSpinning(false);
}
