using Tools;

namespace Tools2D;

/// <summary>Makes a character follow one step behind a leader, at the leader's speed.</summary>
public sealed class TargetFollowWalkerAI : Component
{
    /// <summary>Within this distance of its goal, the follower stays still while the leader does.</summary>
    private const float Epsilon = 0.1f;

    /// <summary>A leader that moves this far in one step has teleported.</summary>
    private const float TeleportThreshold = 7;

    private static readonly Vector2 NoPosition = new(float.MaxValue);

    [Authored] private float _offsetUnitPosition = 1;
    /// <summary>Follows the leader's path exactly, ignoring walls.</summary>
    [Authored] private bool _pixelPerfectFromTarget = true;
    [Authored] private bool _onStart;
    [Authored] private SceneObject? _debugTarget;

    private readonly ReactiveValue<bool> _isFollowing = new();
    private WalkManager? _walkManager;
    private DirectionDataContainer? _directionData;
    private Collider? _collider;
    private WalkManager? _targetWalker;
    private DirectionDataContainer? _targetDirection;
    private Vector2 _nextDirection;
    private Vector2 _targetPreviousPosition = NoPosition;

    public ReadOnlyReactiveValue<bool> IsFollowingProperty => _isFollowing;

    public bool IsFollowing => _isFollowing.Value;

    private WalkManager Walker => _walkManager ??= this.Get<WalkManager>()!;

    private DirectionDataContainer Facing => _directionData ??= this.Get<DirectionDataContainer>()!;

    private Collider? Feet => _collider ??= this.Get<Collider>();

    /// <param name="target">An object with a <see cref="WalkManager"/> and a <see cref="DirectionDataContainer"/>.</param>
    public void FollowTarget(SceneObject target)
    {
        _targetWalker = target.Get<WalkManager>()!;
        _targetDirection = target.Get<DirectionDataContainer>()!;
        _targetPreviousPosition = _targetWalker.GetPosition();
        EnableCollider(false);
        _isFollowing.Value = true;
    }

    public void Stop()
    {
        Walker.Stop();
        (_targetWalker, _targetDirection) = (null, null);
        EnableCollider(true);
        _isFollowing.Value = false;
    }

    public void PauseFollowing() => _isFollowing.Value = false;

    public void ResumeFollowing()
    {
        if (_targetWalker.Exists())
            _isFollowing.Value = true;
    }

    public bool IsFollowingTarget(SceneObject target) => IsFollowing && _targetWalker?.Object == target;

    public bool IsTooFar() => _targetPreviousPosition != NoPosition && GetTargetDeltaPosition() > TeleportThreshold;

    public void TeleportOnTarget() => Transform.Position = _targetWalker!.GetPosition();

    /// <summary>The direction of the next step; zero if the follower is already in position.</summary>
    public Vector2 GetNextDirection()
    {
        var delta = _targetWalker!.GetPosition() + GetOffset(_targetDirection!.CurrentDirection) - Transform.Position;
        return IsTargetMoving() || delta.Length() >= Epsilon ? GetPreferredDirection(delta) : Vector2.Zero;
    }

    /// <summary>The offset from the leader's position to the point behind it.</summary>
    public Vector2 GetOffset(Direction2D direction) => -direction.ToVector2() * _offsetUnitPosition;

    /// <summary>The speed factor with which the follower is as fast as the leader.</summary>
    public float GetDeltaSpeed(WalkManager leader) => leader.CurrentSpeed / Walker.DefaultSpeed;

    /// <summary>The distance the leader has moved since the last step.</summary>
    public float GetTargetDeltaPosition() => Vector2.Distance(_targetWalker!.GetPosition(), _targetPreviousPosition);

    public bool IsTargetMoving() =>
        _targetPreviousPosition == NoPosition ? _targetDirection!.IsMoving.Value : GetTargetDeltaPosition() > Epsilon;

    public Vector2 GetPreferredDirection(Vector2 direction) => direction.Normalized();

    protected override void OnStarted()
    {
        if (_onStart && _debugTarget != null)
            FollowTarget(_debugTarget);
    }

    protected override void OnUpdate()
    {
        if (!CanFollow())
            return;

        _nextDirection = GetNextDirection();
        if (_pixelPerfectFromTarget)
            Move(Time.Delta, usingRB: false);
    }

    protected override void OnPhysicsUpdate()
    {
        if (!_pixelPerfectFromTarget && CanFollow())
            Move((float)Time.PhysicsStep, usingRB: true);
    }

    private bool CanFollow()
    {
        if (IsFollowing && !_targetWalker.Exists())
            Stop();
        return IsFollowing;
    }

    private void Move(float deltaT, bool usingRB)
    {
        if (IsTooFar())
            TeleportOnTarget();
        else
        {
            StepTowardsPlace(deltaT, usingRB);
            if (_nextDirection == Vector2.Zero)
                Facing.SetDirection(_targetDirection!.CurrentDirection);
        }

        _targetPreviousPosition = _targetWalker!.GetPosition();
    }

    private void StepTowardsPlace(float deltaT, bool usingRB)
    {
        var factor = GetDeltaSpeed(_targetWalker!);
        var place = _targetWalker!.GetPosition() + GetOffset(_targetDirection!.CurrentDirection);
        var (rest, step) = (Vector2.Distance(place, Transform.Position), _targetWalker.CurrentSpeed * deltaT);
        // Shorten the last step, or the follower would overshoot and oscillate.
        Walker.StepTo(_nextDirection, step > rest ? deltaT * rest / step : deltaT, factor, usingRB);
    }

    private void EnableCollider(bool enable)
    {
        if (Feet is { } feet)
            feet.Enabled = enable;
    }
}
