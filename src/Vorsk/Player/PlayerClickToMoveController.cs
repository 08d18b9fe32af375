using Carriers;
using Quest;
using RPG2D;
using Tools2D;

/// <summary>
/// Click-to-move that also accepts clicks on sprites. A click on a character walks next to them or to their counter, on a door to its
/// threshold, and on a standing thing or any other obstacle to the front of it.
/// </summary>
public sealed class PlayerClickToMoveController : ClickToMoveController
{
    private const float TalkingDistance = 1.25f;

    /// <summary>The distance from which a character behind a counter, or an object on a table, can be reached.</summary>
    private const float CounterDistance = 2.5f;

    /// <summary>How far a bank may lie from a tapped boat.</summary>
    private const float ShoreDistance = 3.5f;

    /// <summary>How far the threshold may lie from the middle of a door.</summary>
    private const float DoorHeight = 1;

    private const float Step = 0.5f;
    private const float FineStep = 0.125f;

    /// <summary>The offset from the mark above a character to its body.</summary>
    private static readonly Vector2 BelowSign = new(0, -1);

    /// <summary>The layers of water and boats.</summary>
    [Authored] private LayerMask _water;

    private readonly List<Collider> _found = [];

    /// <summary>The character whom the player has clicked on.</summary>
    private WalkManager? _somebody;

    protected override void OnStarted() => WalkCompleted.Where(static hasArrived => hasArrived).Subscribe(_ => TurnToSomebody()).AddTo(this);

    protected override Queue<Vector2> GetPath(Vector2 destination)
    {
        _somebody = FindSomebody(destination) ?? (IsGround(destination) ? null : FindSomebody(destination + BelowSign));
        if (this.Get<Interactor>() is { } interactor)
            interactor.Preferred = _somebody?.Get<IInteractable>();
        return _somebody != null ? GetPathTo(_somebody.Transform.Position) : GetPathToThing(destination);
    }

    private void TurnToSomebody()
    {
        if (_somebody.Exists())
            this.Get<DirectionDataContainer>()!.SetDirection(_somebody.Transform.Position - Transform.Position);
    }

    private Queue<Vector2> GetPathToThing(Vector2 destination) =>
        FindFootOfThing(destination) is { } foot ? GetPathBefore(foot - new Vector2(0, Step))
            : IsGround(destination) ? base.GetPath(destination)
            : FindThreshold(destination) is { } threshold ? base.GetPath(threshold)
            : IsWater(destination) ? GetPathToShore(destination)
            : GetPathBefore(destination);

    private Queue<Vector2> GetPathTo(Vector2 feet)
    {
        var origin = Transform.Position;
        var side = new Vector2(origin.X < feet.X ? -TalkingDistance : TalkingDistance, 0);
        foreach (var place in (ReadOnlySpan<Vector2>)[feet + side, feet - new Vector2(0, TalkingDistance), feet - side])
            if (HasRoom(place) && FindWayRound(origin, place) is { Count: > 0 } way)
                return way;

        return GetPathBefore(feet);
    }

    private Queue<Vector2> GetPathBefore(Vector2 place) => CloseIn(FindWayRound(Transform.Position, place) ?? FindWayNear(place, -Step, CounterDistance), place);

    /// <summary>A boat is boarded from either bank.</summary>
    private Queue<Vector2> GetPathToShore(Vector2 water)
    {
        var (below, above) = (FindWayNear(water, -Step, ShoreDistance), FindWayNear(water, Step, ShoreDistance));
        return CloseIn(LengthOf(above) < LengthOf(below) ? above : below, water);
    }

    /// <summary>The path to the first place above or below that can be reached.</summary>
    private Queue<Vector2>? FindWayNear(Vector2 place, float step, float longest)
    {
        for (var distance = step; Math.Abs(distance) <= longest; distance += step)
            if (FindWayRound(Transform.Position, place + new Vector2(0, distance)) is { } path)
                return path;

        return null;
    }

    /// <summary>Infinite if there is no path.</summary>
    private float LengthOf(Queue<Vector2>? path)
    {
        if (path == null)
            return float.PositiveInfinity;

        var (length, from) = (0f, Transform.Position);
        foreach (var place in path)
            (length, from) = (length + Vector2.Distance(from, place), place);
        return length;
    }

    /// <summary>A path ends on the grid of its search, which can be out of reach. A last leg leads on towards the place as far as there is room.</summary>
    private Queue<Vector2> CloseIn(Queue<Vector2>? path, Vector2 place)
    {
        if (path is not { Count: > 0 })
            return base.GetPath(place);

        var end = path.Last();
        var distance = Vector2.Distance(end, place);
        var free = 0f;
        while (free + FineStep <= distance && HasRoom(Vector2.Lerp(end, place, (free + FineStep) / distance)))
            free += FineStep;
        if (free > 0)
            path.Enqueue(Vector2.Lerp(end, place, free / distance));
        return path;
    }

    private WalkManager? FindSomebody(Vector2 tapped)
    {
        PhysicsWorld.FindInCircle(tapped, 0.01f, LayerMask.Everything, _found);
        foreach (var collider in _found)
            if (collider.IsTrigger && collider.GetAbove<WalkManager>() is { } walker && walker.Object != Object && walker.Get<PassengerCarrier>() == null)
                return walker;

        return null;
    }

    /// <summary>
    /// The foot of a tapped picture, if it is solid and can be looked at or is the goal of a task. The ground behind such a picture is not
    /// what was meant.
    /// </summary>
    private Vector2? FindFootOfThing(Vector2 tapped)
    {
        if (!IsGround(tapped) || Scenes.Find<SceneMap>() is not { } map)
            return null;

        foreach (var picture in map.Map.Objects)
        {
            var foot = picture.Position + new Vector2(0, FineStep);
            if (picture.Area.Contains(tapped) && map.ObjectOf(picture) != null && !IsGround(foot)
                && _found.Exists(collider => (collider.Get<PicturedInteractable>() != null || collider.Get<ObjectiveCompleter>() != null) && collider.Bounds.Contains(foot)))
                return foot;
        }

        return null;
    }

    private bool IsGround(Vector2 tapped)
    {
        PhysicsWorld.FindInCircle(tapped, Step / 2, LayerMask.Everything, _found);
        return _found.TrueForAll(collider => collider.IsTrigger || collider.Object == Object);
    }

    private bool IsWater(Vector2 tapped)
    {
        PhysicsWorld.FindInCircle(tapped, Step / 2, _water, _found);
        return _found.Exists(static collider => !collider.IsTrigger);
    }

    private Vector2? FindThreshold(Vector2 tapped) =>
        FindDoorOfPicture(tapped)?.Area.Center ?? GetTeleporterAround(tapped - new Vector2(0, DoorHeight), tapped)?.Bounds.Center;

    /// <summary>A picture that is named like a door leads there: a ship to its gangway.</summary>
    private static MapObject? FindDoorOfPicture(Vector2 tapped) =>
        Scenes.Find<SceneMap>() is not { } map ? null
        : map.Map.OfKind("door").FirstOrDefault(door => map.Map.Objects.Any(picture =>
            picture.Name == door.Name && picture.Area.Contains(tapped) && map.ObjectOf(picture) != null));
}
