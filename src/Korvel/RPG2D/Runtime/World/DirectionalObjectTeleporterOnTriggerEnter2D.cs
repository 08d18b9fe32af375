/*
 * Moves a tagged object to another place in the scene once it walks through the trigger in the
 * door's direction. Contact events drive this: entering arms the door, each stay repeats the
 * checks, and leaving disarms it. A passed check stops the walk and starts the Travel routine,
 * which fades out, moves the target, fades in and then waits. The static _traveller is shared by
 * all doors, so one journey blocks that target everywhere until the routine clears it.
 */
using Tools;
using Tools2D;
using UITools;

namespace RPG2D;

/// <summary>A door or staircase: teleports whatever walks into it in its direction to another position in the scene.</summary>
public sealed class DirectionalObjectTeleporterOnTriggerEnter2D : BaseTrigger, ITeleporter
{
    private const float ArrivalSec = 0.3f;

    /// <summary>Whom a door has sent. Until they stop or turn, no door takes them again: a held key would lead them back.</summary>
    private static SceneObject? _traveller;

    [Authored] private Transform _destination = null!;
    [Authored] private Transform? _overrideDestination;
    [Authored] private Direction2D _direction;
    /// <summary>The direction on arrival; if unset, the walking direction is kept.</summary>
    [Authored] private Optional<Direction2D> _destinationDirection;
    [Authored] private string _tag = "Player";
    [Authored] private bool _withFading = true;
    [Authored] private GameSound? _teleportationSound;

    private readonly Subject<Unit> _onTeleport = new();
    private AudioSource? _soundSource;
    private bool _isCurrentCollisionTarget;

    public Observable<Unit> OnTeleport => _onTeleport;

    public Transform Destination => _overrideDestination ?? _destination;

    public bool CanBeTeleported(SceneObject target) => target != _traveller && target.Tag == _tag;

    public void Teleport(SceneObject target)
    {
        if (CanBeTeleported(target))
            Teleport(target, checkDirection: false);
    }

    /// <summary>
    /// Doesn't consult CanBeTeleported, so callers check that first; passing false skips the
    /// direction check as well.
    /// </summary>
    public void Teleport(SceneObject target, bool checkDirection)
    {
        if (checkDirection && !IsWalkingIn(target))
            return;

        target.Get<WalkManager>()?.Stop();
        StopRoutines();
        StartRoutine(Travel(target));
    }

    /// <summary>
    /// With no arrival direction set, the target is turned to _direction, which is its walking
    /// direction only if that was checked before.
    /// </summary>
    public void TeleportAction(SceneObject target)
    {
        target.Transform.Position = Destination.Position;
        target.GetAbove<DirectionDataContainer>()?.SetDirection(_destinationDirection.Or(_direction));
    }

    public void EmitTeleportationSound() => _soundSource?.PlayGameSound(_teleportationSound, stopCurrent: true);

    public void OverrideDestination(Transform destination) => _overrideDestination = destination;

    protected override void OnCreated()
    {
        base.OnCreated();
        _soundSource = this.Get<AudioSource>();
    }

    protected override void OnContactEntered(Contact contact)
    {
        if (contact.Other.Object.Tag == _tag)
            _isCurrentCollisionTarget = true;
    }

    /// <summary>
    /// Checked on each stay, not only on entry, so someone who turns towards the door while already
    /// inside it is still taken.
    /// </summary>
    protected override void OnContactStayed(Contact contact)
    {
        if (_isCurrentCollisionTarget && CanBeTeleported(contact.Other.Object))
            Teleport(contact.Other.Object, checkDirection: true);
    }

    protected override void OnContactExited(Contact contact)
    {
        if (contact.Other.Object.Tag == _tag)
            _isCurrentCollisionTarget = false;
    }

    private bool IsWalkingIn(SceneObject target) =>
        target.GetAbove<DirectionDataContainer>() is { IsMoving.Value: true } walker && walker.CurrentDirection == _direction;

    private IEnumerator<Wait> Travel(SceneObject target)
    {
        // Set before the first wait, so that contacts reported during the fade can't start a
        // second journey.
        _traveller = target;
        try
        {
            EmitTeleportationSound();
            Trigger(target);
            if (_withFading)
                ScreenFader.Instance.FadeOut();
            _onTeleport.OnNext(Unit.Default);
            // Waits out the fade so that the jump happens behind it; without fading the target
            // moves at once.
            if (_withFading)
                yield return Wait.Seconds(ScreenFader.Instance.FadeOutDuration);

            TeleportAction(target);
            target.Get<Interactor>()?.StopCurrentInteraction();
            yield return Wait.Seconds(ArrivalSec);
            if (_withFading)
                ScreenFader.Instance.FadeIn();
            yield return Wait.Until(() => !IsWalkingIn(target));
        }
        finally
        {
            _traveller = null;
        }
    }
}
