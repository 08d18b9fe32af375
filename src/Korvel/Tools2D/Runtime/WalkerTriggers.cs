using Tools;

namespace Tools2D;

/// <summary>Watches the walkers in its area until one has the required direction and movement. Others may enter and leave meanwhile.</summary>
public abstract class WalkerWatchingTrigger : BaseTrigger
{
    private readonly SerialDisposable _directionDisposable = new();
    private Collider? _watched;

    protected override void OnCreated()
    {
        base.OnCreated();
        _directionDisposable.AddTo(this);
    }

    protected override void OnContactExited(Contact contact)
    {
        if (contact.Other == _watched)
            _directionDisposable.Disposable = null;
    }

    protected void Watch(Collider walker, DirectionDataContainer looks, Func<Direction2D, bool, bool> isRight, Action act)
    {
        _watched = walker;
        _directionDisposable.Disposable = looks.DirectionProperty
            .Derive(looks.IsMoving, isRight)
            .Where(static isRight => isRight)
            .Take(1)
            .Subscribe(_ => act());
    }
}

/// <summary>
/// Fires when a given walker is in its area, faces the required direction and, optionally, is moving. That may happen after it
/// entered.
/// </summary>
public abstract class WalkerEnterTrigger : WalkerWatchingTrigger
{
    [Authored] private Optional<Direction2D> _directionConstrain;
    [Authored] private bool _onlyIfMoving;
    [Authored] private bool _alsoStopWalker = true;

    public bool ShouldTrigger(Direction2D direction, bool isMoving) =>
        (isMoving || !_onlyIfMoving) && (!_directionConstrain.Enabled || direction == _directionConstrain.Value);

    protected abstract bool Matches(Collider collider);

    protected override void OnContactEntered(Contact contact)
    {
        if (Matches(contact.Other) && contact.Other.GetAbove<DirectionDataContainer>() is { } walker)
            Watch(contact.Other, walker, ShouldTrigger, () => StopAndTrigger(walker));
    }

    private void StopAndTrigger(DirectionDataContainer walker)
    {
        if (_alsoStopWalker)
            walker.Get<WalkManager>()?.Stop();
        Trigger();
    }
}

public sealed class TriggerOnWalkerEnter2D : WalkerEnterTrigger
{
    [Authored] private Collider _walkerCollider = null!;

    protected override bool Matches(Collider collider) => collider == _walkerCollider;
}

public sealed class TriggerOnWalkersEnter2D : WalkerEnterTrigger
{
    [Authored] private Collider[] _walkers = [];

    protected override bool Matches(Collider collider) => Array.IndexOf(_walkers, collider) >= 0;
}

/// <summary>Fires when a walker with a tag enters its area facing the required direction.</summary>
public sealed class TriggerOnWalkerWithTagEnter2D : WalkerWatchingTrigger
{
    [Authored] private string _tag = "";
    [Authored] private bool _alsoStopWalker;
    [Authored] private bool _onlyIfPlayerIsMoving;
    /// <summary>Also fires in every physics step in which a walker inside faces the required direction.</summary>
    [Authored] private bool _alsoCheckOnStay;
    [Authored] private Optional<Direction2D> _directionConstrain;
    /// <summary>Accepts every direction except the opposite one.</summary>
    [Authored] private bool _onlyBlockOppositeDirection;

    public bool ShouldTrigger(Direction2D direction, bool isMoving)
    {
        if (_onlyIfPlayerIsMoving && !isMoving)
            return false;
        if (!_directionConstrain.Enabled)
            return true;

        return _onlyBlockOppositeDirection
            ? direction != _directionConstrain.Value.GetOpposite()
            : direction == _directionConstrain.Value;
    }

    protected override void OnContactEntered(Contact contact)
    {
        if (contact.Other.Object.Tag != _tag)
            return;

        if (contact.Other.Get<DirectionDataContainer>() is { } walker)
            Watch(contact.Other, walker, ShouldTrigger, () => StopAndTrigger(contact.Other));
        else
            Trigger();
    }

    protected override void OnContactStayed(Contact contact)
    {
        if (!_alsoCheckOnStay || contact.Other.Object.Tag != _tag)
            return;
        if (contact.Other.Get<DirectionDataContainer>() is not { } walker || ShouldTrigger(walker.CurrentDirection, walker.IsMoving.Value))
            StopAndTrigger(contact.Other);
    }

    private void StopAndTrigger(Collider walker)
    {
        if (_alsoStopWalker)
            walker.Get<WalkManager>()?.Stop();
        Trigger();
    }
}

/// <summary>Fires when a certain walker leaves its area.</summary>
public abstract class WalkerExitTrigger : BaseTrigger
{
    [Authored] private bool _onlyIfMoving;

    protected abstract bool Matches(Collider collider);

    protected override void OnContactExited(Contact contact)
    {
        if (Matches(contact.Other) && contact.Other.GetAbove<DirectionDataContainer>() is { } walker && (walker.IsMoving.Value || !_onlyIfMoving))
            Trigger();
    }
}

public sealed class TriggerOnWalkerExit2D : WalkerExitTrigger
{
    [Authored] private Collider _walkerCollider = null!;

    protected override bool Matches(Collider collider) => collider == _walkerCollider;
}

public sealed class TriggerOnWalkersExit2D : WalkerExitTrigger
{
    [Authored] private Collider[] _walkers = [];

    protected override bool Matches(Collider collider) => Array.IndexOf(_walkers, collider) >= 0;
}

/// <summary>Fires when a walker with a tag leaves its area.</summary>
public sealed class TriggerOnWalkerWithTagExit2D : BaseTrigger
{
    [Authored] private string _tag = "";
    [Authored] private bool _onlyIfPlayerIsMoving;

    protected override void OnContactExited(Contact contact)
    {
        if (contact.Other.Object.Tag == _tag && !(_onlyIfPlayerIsMoving && contact.Other.Get<DirectionDataContainer>() is { IsMoving.Value: false }))
            Trigger();
    }
}

/// <summary>Fires when any body enters its area, with that body as the source. Colliders on the body's child objects don't count.</summary>
public sealed class TriggerOnEnter2D : BaseTrigger
{
    protected override void OnContactEntered(Contact contact)
    {
        if (contact.Other.Get<Body>() is { } body)
            Trigger(body.Object);
    }
}

/// <summary>Fires when any body leaves its area.</summary>
public sealed class TriggerOnExit2D : BaseTrigger
{
    /// <summary>If true, the source is the leaving body; otherwise the trigger's own object.</summary>
    [Authored] private bool _sourceIsCollision = true;

    protected override void OnContactExited(Contact contact)
    {
        if (contact.Other.Get<Body>() is { } body)
            Trigger(_sourceIsCollision ? body.Object : Object);
    }
}
