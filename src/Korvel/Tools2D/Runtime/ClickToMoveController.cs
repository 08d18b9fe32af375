using InputSystemTools;
using Pathfinding;
using Tools;

namespace Tools2D;

/// <summary>
/// Walks the player to a tapped position: straight, around obstacles, or as close as possible. The walk is abandoned if the player
/// gets stuck. A walk that ends next to a teleporter uses it.
/// </summary>
public class ClickToMoveController : Component
{
    private const float TeleporterCheckRadius = 1;
    private const float BlockedDistanceCheck = 0.1f;
    private const float PositionCheckSec = 0.5f;

    /// <summary>How far before an obstacle a walk ends.</summary>
    private const float SafeDeltaDestination = 0.5f;

    /// <summary>Obstacles closer than this to the walker's feet are ignored, because it passes them as soon as it moves.</summary>
    private const float SafeDeltaOrigin = 0.25f;

    /// <summary>The steps out of a narrow place, and how many of them are tried.</summary>
    private const float SmallStep = 0.125f;
    private const int MostSmallSteps = 500;

    /// <summary>How close a walker can come to an obstacle.</summary>
    private const float Gap = 0.01f;

    [Authored] private LayerMask _layersForRaycast = LayerMask.Everything;
    [Authored] private float _round = 0.25f;
    [Authored] private Vector2 _deltaPosition;
    [Authored] private string _moveableTag = "moveable";
    [Authored] private float _initDelay;
    [Authored] private bool _usePathfinding = true;
    [Authored] private float _pathfindingCellSize = 0.5f;
    [Authored] private float _pathfindingAreaMinSize = 1;
    [Authored] private bool _isEnabled = true;

    private readonly SerialDisposable _walkDisposable = new();
    private readonly Subject<Vector2> _startsToMoveToObservable = new();
    private readonly Subject<bool> _walkCompleted = new();
    private readonly List<RayHit> _hits = [];
    private readonly List<Collider> _found = [];
    private WalkManager _walkManager = null!;
    private Collider _collider = null!;
    private AStarLocalPathfinder _pathFinder = null!;
    private double _startTime;
    private double _lastMovingTimeCheck;
    private Vector2 _lastPositionCheck;

    public bool IsMoving { get; private set; }

    /// <summary>Emits the destination of each walk when it starts.</summary>
    public Observable<Vector2> StartsToMoveToObservable => _startsToMoveToObservable;

    /// <summary>Emits true when a walk reaches its destination, false when it is abandoned.</summary>
    public Observable<bool> WalkCompleted => _walkCompleted;

    public void Enable(bool enable)
    {
        _isEnabled = enable;
        if (!enable && IsMoving)
            Cancel();
    }

    public void Cancel()
    {
        _walkDisposable.Disposable = null;
        IsMoving = false;
        _walkManager.Stop();
        _walkCompleted.OnNext(false);
    }

    protected override void OnCreated()
    {
        _startTime = Time.Now;
        _walkManager = this.Get<WalkManager>()!;
        _collider = this.Get<Collider>()!;
        _walkDisposable.AddTo(this);
        _pathFinder = new AStarLocalPathfinder(_pathfindingCellSize, _pathfindingAreaMinSize, _layersForRaycast, _collider);
    }

    protected override void OnUpdate()
    {
        if (!WalkOptions.Instance.ClickToMoveEnabled.Property.Value)
            IsMoving = false;
        else if (_isEnabled && Time.Now - _startTime > _initDelay && InputUtils.IsTouchDown() && !InputUtils.IsPointerOverUIGameObject())
            ProcessWalking();
    }

    protected override void OnLateUpdate()
    {
        if (!IsMoving || Time.Now - _lastMovingTimeCheck < PositionCheckSec)
            return;

        if (Vector2.Distance(Transform.Position, _lastPositionCheck) < BlockedDistanceCheck)
            Cancel();
        else
            NoteProgress();
    }

    /// <summary>The waypoints to a tapped position.</summary>
    protected virtual Queue<Vector2> GetPath(Vector2 destination)
    {
        var origin = Transform.Position;
        if (IsThereAnyObstacleForAgent(origin, destination, out var hit))
            return FindBestPathToTarget(origin, destination, hit);

        // The check for obstacles is narrower than the walker.
        var place = RoundPosition(destination);
        return _usePathfinding && !IsFree(origin, place) && FindWayRound(origin, destination) is { Count: > 0 } path ? path : new Queue<Vector2>([place]);
    }

    /// <summary>
    /// Searches a path for the collider, which may be offset from the object's position. The path ends at the destination if that is
    /// free, otherwise on the nearest free grid cell. Unnecessary waypoints are removed.
    /// </summary>
    protected Queue<Vector2>? FindWayRound(Vector2 origin, Vector2 destination)
    {
        List<Vector2> places = [.. FindWayOut(origin)];
        var start = places.Count > 0 ? places[^1] : origin;
        // The search begins at the end, because a place without a way to it is usually small, such as the inside of a counter.
        if (FindRoom(start, destination) is not { } target || _pathFinder.GetPath(target + _collider.Offset, start + _collider.Offset) is not { } cells)
            return null;

        places.AddRange(cells.Reverse().Skip(1).Select(cell => cell - _collider.Offset));
        if (target != start)
            places.Add(target);
        if (HasRoom(destination) && IsFree(target, destination))
            places.Add(destination);

        var path = new Queue<Vector2>();
        var from = origin;
        for (var i = 0; i < places.Count; i++)
        {
            while (i + 1 < places.Count && IsFree(from, places[i + 1]))
                i++;
            path.Enqueue(from = places[i]);
        }

        return path;
    }

    /// <summary>The collider of the teleporter around a position that is nearest to the place; null if there is none.</summary>
    protected Collider? GetTeleporterAround(Vector2 position, Vector2 place)
    {
        PhysicsWorld.FindInCircle(position, TeleporterCheckRadius, _layersForRaycast, _found);
        return _found.Where(static collider => collider.Get<ITeleporter>() != null).MinBy(collider => Vector2.Distance(collider.ClosestPoint(place), place));
    }

    protected bool HasRoom(Vector2 place) => IsClear(place, _pathfindingCellSize / 2);

    private bool IsClear(Vector2 place, float radius)
    {
        PhysicsWorld.FindInCircle(place + _collider.Offset, radius, _layersForRaycast, _found);
        return _found.TrueForAll(collider => collider.IsTrigger || collider == _collider);
    }

    private void ProcessWalking()
    {
        if (Camera.Main is not { } camera)
            return;

        IsMoving = true;
        NoteProgress();
        var path = GetPath(camera.ToWorld(Pointer.Position));
        var finalTarget = path.Last();
        _startsToMoveToObservable.OnNext(finalTarget);
        WalkInPath(path, finalTarget);
    }

    private void NoteProgress() => (_lastMovingTimeCheck, _lastPositionCheck) = (Time.Now, Transform.Position);

    private Queue<Vector2> FindBestPathToTarget(Vector2 origin, Vector2 destination, Vector2 hitPoint)
    {
        if (_usePathfinding && FindWayRound(origin, destination) is { Count: > 0 } path)
            return path;

        // Along one axis and then along the other.
        var (across, along) = (new Vector2(destination.X, origin.Y), new Vector2(origin.X, destination.Y));
        if (!IsThereAnyObstacleForAgent(origin, across, out _))
            return new Queue<Vector2>([across, EndOfLeg(across, destination)]);
        if (!IsThereAnyObstacleForAgent(origin, along, out _))
            return new Queue<Vector2>([RoundPosition(along), EndOfLeg(along, destination)]);

        return new Queue<Vector2>([RoundPosition(hitPoint - (destination - origin).Normalized() * SafeDeltaDestination)]);
    }

    private Vector2 EndOfLeg(Vector2 corner, Vector2 destination) =>
        IsThereAnyObstacleForAgent(corner, destination, out var hit)
            ? hit - (destination - corner).Normalized() * SafeDeltaDestination
            : destination;

    /// <summary>The free grid cell nearest to the destination; null if all cells around it are blocked.</summary>
    private Vector2? FindRoom(Vector2 origin, Vector2 destination)
    {
        var middle = Vector2.Round((destination - origin) / _pathfindingCellSize);
        Vector2? best = null;
        for (var i = 0; i < 9; i++)
        {
            var place = origin + (middle + new Vector2(i % 3 - 1, i / 3 - 1)) * _pathfindingCellSize;
            if ((best == null || Vector2.Distance(place, destination) < Vector2.Distance(best.Value, destination)) && HasRoom(place))
                best = place;
        }

        return best;
    }

    /// <summary>
    /// The search needs more room than the walker. From a narrow place, small steps lead to the nearest place with enough of it. Empty if
    /// the origin has enough.
    /// </summary>
    private Stack<Vector2> FindWayOut(Vector2 origin)
    {
        var way = new Stack<Vector2>();
        if (HasRoom(origin))
            return way;

        var from = new Dictionary<Point, Point> { [Point.Zero] = Point.Zero };
        var open = new Queue<Point>([Point.Zero]);
        while (open.TryDequeue(out var cell) && from.Count < MostSmallSteps)
        {
            if (HasRoom(PlaceOf(cell)))
            {
                for (; cell != Point.Zero; cell = from[cell])
                    way.Push(PlaceOf(cell));
                break;
            }

            foreach (var direction in (ReadOnlySpan<Point>)[new(1, 0), new(-1, 0), new(0, 1), new(0, -1)])
                if (!from.ContainsKey(cell + direction) && Fits(PlaceOf(cell + direction)))
                {
                    from[cell + direction] = cell;
                    open.Enqueue(cell + direction);
                }
        }

        return way;

        Vector2 PlaceOf(Point cell) => origin + cell.ToVector2() * SmallStep;
    }

    /// <summary>True when the walker can stand there, however narrow it is.</summary>
    private bool Fits(Vector2 place)
    {
        var half = _collider.Bounds.Size / 2;
        var radius = Math.Min(half.X, half.Y);
        var end = half - new Vector2(radius);
        return IsClear(place + end, radius - Gap) && IsClear(place - end, radius - Gap);
    }

    /// <summary>True when the walker fits through without touching anything.</summary>
    private bool IsFree(Vector2 origin, Vector2 destination)
    {
        var side = (destination - origin).Normalized().GetOrthogonal();
        var middle = _collider.Bounds.Center;
        side *= Vector2.Dot(_collider.ClosestPoint(middle + side * 100) - middle, side);
        return !IsThereAnyCollider(origin, destination, out _)
            && !IsThereAnyCollider(origin + side, destination + side, out _)
            && !IsThereAnyCollider(origin - side, destination - side, out _);
    }

    private bool IsThereAnyObstacleForAgent(Vector2 origin, Vector2 destination, out Vector2 hit)
    {
        var direction = (destination - origin).Normalized();
        origin += direction * SafeDeltaOrigin;
        var side = direction.GetOrthogonal() * (0.25f * _collider.Bounds.Width);
        return IsThereAnyCollider(origin, destination, out hit)
            || IsThereAnyCollider(origin + side, destination + side, out hit)
            || IsThereAnyCollider(origin - side, destination - side, out hit);
    }

    private bool IsThereAnyCollider(Vector2 origin, Vector2 destination, out Vector2 hit)
    {
        var way = destination - origin;
        PhysicsWorld.Raycast(origin + _collider.Offset, way, way.Length(), _layersForRaycast, _hits);
        foreach (var found in _hits)
        {
            var other = found.Collider;
            if (other.IsTrigger || other.Object == Object || (_moveableTag.Length > 0 && other.Object.Tag == _moveableTag))
                continue;

            hit = found.Point - _collider.Offset;
            return true;
        }

        hit = default;
        return false;
    }

    private Vector2 RoundPosition(Vector2 point) =>
        _round.IsAlmostZero() ? point : new Vector2(MathF.Round(point.X / _round), MathF.Round(point.Y / _round)) * _round;

    private void WalkInPath(Queue<Vector2> path, Vector2 finalTarget)
    {
        if (path.Count == 0)
        {
            CompleteWalk(finalTarget);
            return;
        }

        var next = path.Dequeue();
        if (path.Count == 0)
            next += _deltaPosition;
        // A leg that ends immediately starts the next one before Subscribe returns, so register its disposable first.
        var leg = new SerialDisposable();
        _walkDisposable.Disposable = leg;
        leg.Disposable = _walkManager.WalkTo(next, WalkOptions.Instance.WalkSpeedMultiplier).Subscribe(_ => WalkInPath(path, finalTarget));
    }

    private void CompleteWalk(Vector2 destination)
    {
        _walkCompleted.OnNext(true);
        IsMoving = false;
        if (GetTeleporterAround(destination, destination)?.Get<ITeleporter>() is { } teleporter && teleporter.CanBeTeleported(Object))
            teleporter.Teleport(Object);
    }
}
