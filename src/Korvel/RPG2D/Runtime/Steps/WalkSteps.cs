using ActionSequence;
using Tools2D;

namespace RPG2D;

/// <summary>Base of the actions that walk a character to a position, or teleport it there.</summary>
public abstract class BaseWalkAction : BaseAction
{
    [Authored] private WalkManager _walkManager = null!;
    [Authored] private float _speedFactor = 1;
    /// <summary>Disables the walker's collider during the walk.</summary>
    [Authored] private bool _disableWakerCollider;

    protected WalkManager Walker => _walkManager;

    protected abstract Vector2 Destination { get; }

    public override Observable<Unit> PerformAction()
    {
        var walk = _walkManager.WalkTo(Destination, _speedFactor);
        if (!_disableWakerCollider || _walkManager.Get<Collider>() is not { } collider)
            return walk;

        return walk.Do(onSubscribe: () => collider.Enabled = false, onDispose: () => collider.Enabled = true);
    }

    public override void SkipAction()
    {
        _walkManager.Stop();
        _walkManager.Transform.Position = Destination;
    }
}

/// <summary>
/// Walks by an offset from the walker's position. Skipping after the walk applies the offset again, so skippable sequences should
/// use an absolute position.
/// </summary>
public sealed class WalkAction : BaseWalkAction
{
    [Authored] private Vector2 _delta;

    protected override Vector2 Destination => Walker.GetPosition() + _delta;
}

public sealed class WalkToTransformAction : BaseWalkAction
{
    [Authored] private Transform _transform = null!;
    [Authored] private Vector2 _delta;

    protected override Vector2 Destination => _transform.Position + _delta;

    public override void SkipAction()
    {
        base.SkipAction();
        Walker.Transform.Depth = 0;
    }
}
