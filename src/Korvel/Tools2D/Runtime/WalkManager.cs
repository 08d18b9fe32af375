using Tools;

namespace Tools2D;

/// <summary>
/// Moves a character, either to a destination or by single steps, and updates its direction and moving state. A blocked walker
/// keeps pushing; the caller has to detect that.
/// </summary>
public sealed class WalkManager : Component
{
    /// <summary>The distance within which the destination counts as reached.</summary>
    private const float DeltaPosition = 0.05f;

    /// <summary>Far enough to go on until something stops the walker.</summary>
    private const float EndlessDistance = 9999;

    private static readonly Vector2 NoDestination = new(float.MaxValue);

    [Authored] private float _defaultSpeed = 10;

    private readonly Subject<int> _stopped = new();
    private Body _rb = null!;
    private DirectionDataContainer? _directionData;
    private Vector2 _currentDestination = NoDestination;
    private int _stops;
    private bool _paused;
    private float _speedFactor = 1;
    private float _environmentSpeedFactor = 1;

    public WalkManager() => ReachedCurrentDestinationObservable = _stopped.AsUnitObservable();

    /// <summary>Units per second.</summary>
    public float DefaultSpeed => _defaultSpeed;

    public float CurrentSpeed => _speedFactor * _defaultSpeed * _environmentSpeedFactor;

    /// <summary>Emits on every stop, including stops before the destination.</summary>
    public Observable<Unit> ReachedCurrentDestinationObservable { get; }

    private bool HasDestination => _currentDestination != NoDestination;

    /// <summary>Walks to the destination. The stream emits once when this walk ends, whether it arrived or was stopped.</summary>
    public Observable<Unit> WalkTo(Vector2 destination, float speedFactor)
    {
        SetDestination(destination, speedFactor);
        return ReachedDestination() ? Observable.Return(Unit.Default) : NextStop();
    }

    /// <summary>Walks by an offset from the current position.</summary>
    public Observable<Unit> Walk(Vector2 deltaPosition, float speedFactor) => WalkTo(GetPosition() + deltaPosition, speedFactor);

    /// <summary>Walks on in the direction until something stops the walker.</summary>
    public void WalkTo(Direction2D direction, float speedFactor) =>
        SetDestination(GetPosition() + direction.ToVector2() * EndlessDistance, speedFactor);

    /// <summary>Starts walking to the destination, for callers that already subscribe to <see cref="ReachedCurrentDestinationObservable"/>.</summary>
    public void SetDestination(Vector2 destination, float speedFactor) => (_currentDestination, _speedFactor) = (destination, speedFactor);

    /// <summary>
    /// Moves one step, scaled by the length of <paramref name="direction"/>; zero only marks the walker as not moving. With
    /// <paramref name="usingRB"/> it collides with walls, otherwise it passes through them.
    /// </summary>
    public void StepTo(Vector2 direction, float deltaT, bool usingRB)
    {
        var velocity = direction * CurrentSpeed;
        if (velocity.IsAlmostEqualTo(Vector2.Zero))
        {
            _directionData?.SetIsMoving(false);
            return;
        }

        if (usingRB)
            _rb.MoveTo(_rb.Position + velocity * deltaT);
        else
            Transform.Position += velocity * deltaT;
        _directionData?.SetIsMoving(true);
        _directionData?.SetDirection(direction);
    }

    public void StepTo(Vector2 direction, float deltaT, float speedFactor, bool usingRB)
    {
        _speedFactor = speedFactor;
        StepTo(direction, deltaT, usingRB);
    }

    public void Stop()
    {
        _directionData?.SetIsMoving(false);
        _paused = false;
        _currentDestination = NoDestination;
        _stopped.OnNext(++_stops);
    }

    /// <summary>Stops moving but keeps the destination.</summary>
    public void Pause()
    {
        if (_paused)
            return;

        _paused = true;
        _directionData?.SetIsMoving(false);
    }

    public void Resume()
    {
        if (!_paused)
            return;

        _paused = false;
        if (HasDestination)
            _directionData?.SetIsMoving(true);
    }

    /// <summary>The speed factor of the current ground; 1 is normal.</summary>
    public void SetEnvironmentSpeedFactor(float factor) => _environmentSpeedFactor = factor;

    public void ResetEnvironmentSpeedFactor() => SetEnvironmentSpeedFactor(1);

    public Vector2 GetPosition() => Transform.Position;

    public bool ReachedDestination() => Vector2.Distance(GetPosition(), _currentDestination) <= DeltaPosition;

    protected override void OnCreated()
    {
        _rb = this.Get<Body>()!;
        _directionData = this.Get<DirectionDataContainer>();
    }

    protected override void OnPhysicsUpdate()
    {
        // A subscriber to the arrival may set the next destination, and the walk then continues in the same step.
        if (HasDestination && !_paused && ReachedDestination())
            Stop();
        if (!HasDestination || _paused)
            return;

        var way = _currentDestination - GetPosition();
        var direction = way.Normalized();
        var time = (float)Time.PhysicsStep;
        // Shorten the last step, or the walker would overshoot and oscillate.
        if (CurrentSpeed * time > way.Length())
            time = way.Length() / CurrentSpeed;
        StepTo(direction, time, usingRB: true);
    }

    /// <summary>Emits at the first stop after this call, even if that happens before the stream is subscribed.</summary>
    private Observable<Unit> NextStop()
    {
        var before = _stops;
        return Observable.Defer(() => _stops > before
            ? Observable.Return(Unit.Default)
            : _stopped.Where(stop => stop > before).Take(1).AsUnitObservable());
    }
}
