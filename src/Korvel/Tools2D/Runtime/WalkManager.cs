using Tools;

namespace Tools2D;

/// <summary>
/// Moves a character: to a place, or by the single steps that somebody asks for. Keeps track of where it looks and whether it moves.
/// Who is blocked goes on pushing; it's up to those who sent them to notice.
/// </summary>
public sealed class WalkManager : Component
{
    /// <summary>Who is this near has arrived.</summary>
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

    /// <summary>Tells of every stop, also of those before the destination.</summary>
    public Observable<Unit> ReachedCurrentDestinationObservable { get; }

    private bool HasDestination => _currentDestination != NoDestination;

    /// <summary>Walks to the place. The stream tells once when this walk ends: there, or wherever the walker is stopped.</summary>
    public Observable<Unit> WalkTo(Vector2 destination, float speedFactor)
    {
        SetDestination(destination, speedFactor);
        return ReachedDestination() ? Observable.Return(Unit.Default) : NextStop();
    }

    /// <summary>Walks so far from where the walker is.</summary>
    public Observable<Unit> Walk(Vector2 deltaPosition, float speedFactor) => WalkTo(GetPosition() + deltaPosition, speedFactor);

    /// <summary>Walks on in the direction until something stops the walker.</summary>
    public void WalkTo(Direction2D direction, float speedFactor) =>
        SetDestination(GetPosition() + direction.ToVector2() * EndlessDistance, speedFactor);

    /// <summary>Walks to the place, for those who follow all stops of the walker anyway.</summary>
    public void SetDestination(Vector2 destination, float speedFactor) => (_currentDestination, _speedFactor) = (destination, speedFactor);

    /// <summary>
    /// Goes one step. A longer direction makes a longer step; one of no length lets the walker stand.
    /// With its body a walker stops at walls, without it passes through them.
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

    /// <summary>Lets the walker stand without forgetting where it is going.</summary>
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

    /// <summary>How fast the ground lets anybody walk; 1 is normal.</summary>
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
        // Whoever hears of the arrival may know where to go next: then the walk goes on without a break.
        if (HasDestination && !_paused && ReachedDestination())
            Stop();
        if (!HasDestination || _paused)
            return;

        var way = _currentDestination - GetPosition();
        var direction = way.Normalized();
        var time = (float)Time.PhysicsStep;
        // A whole last step could lead past the destination, and back again for ever.
        if (CurrentSpeed * time > way.Length())
            time = way.Length() / CurrentSpeed;
        StepTo(direction, time, usingRB: true);
    }

    /// <summary>Of the stops after now, the first, even if it is over when somebody begins to listen.</summary>
    private Observable<Unit> NextStop()
    {
        var before = _stops;
        return Observable.Defer(() => _stops > before
            ? Observable.Return(Unit.Default)
            : _stopped.Where(stop => stop > before).Take(1).AsUnitObservable());
    }
}
