using Carriers;
using RPG2D;
using RPG2D.Views;
using SceneTools;
using Tools2D;

namespace Tests.JourneyTests;

/// <summary>How the newcomer gets to people, things and doors.</summary>
public abstract partial class Newcomer
{
    /// <summary>Scenes of the story and strollers may interrupt a walk.</summary>
    private const int MostWalks = 10;

    /// <summary>The length of one step of a path.</summary>
    private const float Cell = 0.25f;

    private readonly HashSet<Key> _held = [];

    protected static PassengerCarrier? Boat => Player.Get<PotentialPassenger>()!.CurrentCarrier;

    /// <summary>What the controls move: the player, or their boat.</summary>
    private static SceneObject Mover => Boat?.Object ?? Player;

    private void Meet(MapObject place)
    {
        var interactor = Player.Get<Interactor>()!;
        var middle = place.Area.Width > 0 ? place.Area.Center : place.Position + new Vector2(0, 0.5f);
        bool IsMeant(IInteractable? target) => target is Component something && IsPartOf(something.Object, place.Name) && KindOf(target) == place.Kind;
        // With the mouse, any interactable in reach can be clicked, not only the current target.
        bool IsInReach() => IsMeant(interactor.Target.Value) || (_device == "mouse" && Scenes.FindAll<IInteractable>().Exists(thing => IsMeant(thing) && interactor.IsPartOfTargetCandidate(thing)));
        for (var tries = 0; !IsInReach(); tries++)
        {
            Assert.True(tries < MostWalks, $"\"{place}\" of {Here} is out of reach at {Player.Transform.Position}, beside \"{(interactor.Target.Value as Component)?.Object.Path()}\".");
            // A target on a house or behind a counter is approached from the front.
            Walk(tries % 2 == 1 ? place.Position - new Vector2(0, 1.25f) : _device == "mouse" ? middle : place.Position, IsInReach, isCareful: tries > 1);
            for (var frames = 0; frames < 10 && !IsInReach() && CanWalk; frames++)
                Steer(place.Position - Player.Transform.Position);
            Stand();
            PlayUntil(HasTime, $"the way to {place}");
        }

        TakePicture(place.Name);
        if (_device == "mouse")
            ClickAt(middle);
        else
            Interact();
        Seconds(0.5);
    }

    private static string KindOf(IInteractable target) =>
        target switch { NPCInteractable => "talk", ObjectWithDialogueInteractable => "thing", ObjectInteractable => "look", SignInteractable => "sign", _ => "" };

    private static bool IsPartOf(SceneObject thing, string name) => thing.Name == name || (thing.Parent is { } parent && IsPartOf(parent, name));

    /// <summary>Interacts with the target in reach.</summary>
    private void Interact()
    {
        if (_device == "mouse")
            Press(Scenes.Find<InteractionButton>()!.Button);
        else if (_device == "keyboard")
            Tap(Key.E);
        else
            Tap(Input.Gamepad!.South);
    }

    /// <summary>Boards the boat of this scene.</summary>
    protected void Board()
    {
        var (boat, interactor) = (Scenes.Find<CarrierInteractable>()!, Player.Get<Interactor>()!);
        var hull = boat.GetAbove<PassengerCarrier>()!.Transform.Position;
        Approach(hull, () => interactor.IsPartOfTargetCandidate(boat), "the boat");
        for (var frames = 0; frames < 30 && _device != "mouse" && interactor.Target.Value != boat; frames++)
            Steer(hull - Player.Transform.Position);
        Stand();
        if (_device == "mouse")
            ClickAt(hull);
        else
            Interact();
        Seconds(0.5);
        TakePicture("aboard");
        Assert.True(Boat != null, $"The player is not aboard, with {Situation}.");
    }

    protected void RowTo(Vector2 place, float nearness) => Approach(place, () => Vector2.Distance(Player.Transform.Position, place) < nearness, "the water");

    /// <summary>Rows to a landing and goes ashore there.</summary>
    protected void Land(string name)
    {
        var landing = Spot("landing/" + name);
        var sensor = Boat!.Get<DisembarkationSpotSensor>()!;
        Approach(landing.Position, () => sensor.DetectedSpot.Value?.Transform.Position == landing.Position, landing.ToString());
        TakePicture("landing");
        if (_device == "mouse")
            Press(Scenes.Find<PassengerDisembarkButton>()!.Button);
        else
            Interact();
        Seconds(0.5);
        Assert.True(Boat == null, $"The player is still aboard, with {Situation}.");
    }

    private void Leave(MapObject door)
    {
        var (scene, way) = (Scenes.Active, door.Facing().ToVector2());
        bool HasLeft() => Scenes.Active != scene || !CanWalk || SceneLoader.Instance.IsBusy;
        var before = door.Position - way * 0.75f;
        Approach(before, () => Scenes.Active != scene || door.Area.Contains(Player.Transform.Position) || Vector2.Distance(Player.Transform.Position, before) < 1, door.ToString());
        Walk(before, HasLeft);
        Walk(door.Position, HasLeft);
        for (var frames = 0; frames < 60 && !HasLeft(); frames++)
            Steer(way);
        Stand();
    }

    private void Approach(Vector2 goal, Func<bool> isThere, string what)
    {
        for (var walks = 0; !isThere(); walks++)
        {
            Assert.True(walks < MostWalks, $"\"{what}\" of {Here} is out of reach at {Player.Transform.Position}.");
            Walk(goal, isThere, isCareful: walks > 0);
            if (!CanWalk)
                PlayUntil(HasTime, $"the way to {what}");
        }
    }

    /// <param name="isCareful">The mouse clicks only a few steps ahead, because the game's own path to the goal has failed.</param>
    private void Walk(Vector2 goal, Func<bool> isThere, bool isCareful = false)
    {
        if (isThere())
            return;

        var way = FindWay(Player.Transform.Position, goal);
        // In a gap that is too narrow for the search, a few steps to the side make room.
        foreach (var side in (Vector2[])[Vector2.UnitX, -Vector2.UnitX])
            if (isCareful && way.Count == 0 && _device != "mouse")
            {
                for (var frames = 0; frames < 10; frames++)
                    Steer(side);
                way = FindWay(Player.Transform.Position, goal);
            }

        if (_device == "mouse")
            ClickAlong([.. way, FindUncovered(goal)], isThere, isCareful ? 6 : int.MaxValue);
        else
            foreach (var step in way)
                for (var frames = 0; frames < 60 && !isThere() && CanWalk && Vector2.Distance(Player.Transform.Position, step) > 0.1f; frames++)
                    Steer(step - Player.Transform.Position);
        Stand();
    }

    /// <summary>Clicks on the goal, or on the farthest point of the path that is on screen. A blocked goal is approached from the side.</summary>
    private static void ClickAlong(List<Vector2> way, Func<bool> isThere, int mostSteps)
    {
        var walker = Mover.Get<ClickToMoveController>()!;
        while (way.Count > 0 && !isThere() && CanWalk)
        {
            var next = Math.Min(way.Count - 1, mostSteps);
            while (next > 0 && !CanClick(way[next]))
                next--;
            ClickAt(way[next]);
            Seconds(0.1);
            for (var frames = 0; frames < 600 && walker.IsMoving && !isThere() && CanWalk; frames++)
                Frames();
            way.RemoveRange(0, next + 1);
        }
    }

    /// <summary>The nearest place that no panel covers; the goal itself if there is none nearby.</summary>
    private static Vector2 FindUncovered(Vector2 goal)
    {
        for (var distance = 0f; distance < 3; distance += 0.5f)
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
                if (CanClick(goal + new Vector2(cos, sin) * distance))
                    return goal + new Vector2(cos, sin) * distance;
            }

        return goal;
    }

    private static bool CanClick(Vector2 place)
    {
        var (x, y) = Camera.Main!.ToScreen(place);
        if (x < 20 || y < 20 || x > Screen.Width - 20 || y > Screen.Height - 20)
            return false;

        MovePointer(x, y);
        return !Pointer.IsOverInterface;
    }

    private void Stand()
    {
        Steer(Vector2.Zero);
        Seconds(0.1);
    }

    /// <summary>Holds the arrow keys or the stick in this direction. The mouse uses clicks instead.</summary>
    private void Steer(Vector2 way)
    {
        if (_device == "gamepad")
        {
            Input.Feed(InputEvent.Move(Input.Gamepad!.LeftStick, way.Length() > 0.05f ? Vector2.Normalize(way) : Vector2.Zero));
            Frames();
            return;
        }

        if (_device == "mouse" && way != Vector2.Zero)
            ClickAt(Player.Transform.Position + Vector2.Normalize(way) * 0.5f);

        foreach (var (key, isHeld) in ((Key, bool)[])[(Key.Right, way.X > 0.05f), (Key.Left, way.X < -0.05f), (Key.Up, way.Y > 0.05f), (Key.Down, way.Y < -0.05f)])
            if (isHeld && _device == "keyboard" && _held.Add(key))
                Input.Feed(InputEvent.Press(Input.Keyboard[key]));
            else if (!isHeld && _held.Remove(key))
                Input.Feed(InputEvent.Release(Input.Keyboard[key]));
        Frames();
    }

    private static void ClickAt(Vector2 place)
    {
        var seen = Camera.Main!.ToScreen(place);
        Click(seen.X, seen.Y);
    }

    /// <summary>The path over free ground to the position nearest to the goal.</summary>
    private static List<Vector2> FindWay(Vector2 start, Vector2 goal)
    {
        var (mask, found) = (Mover.Get<Body>()!.Meets, new List<Collider>());
        var doors = Scenes.Find<SceneMap>()!.Map.Objects.Where(place => place.Kind == "door" && Vector2.Distance(place.Position, goal) > 1).ToList();
        var (from, open, best) = (new Dictionary<Point, Point> { [Point.Zero] = Point.Zero }, new Queue<Point>([Point.Zero]), Point.Zero);
        var spinning = Scenes.Find<SceneMap>()!.Map.OfKind("spin").Select(static spin => new Area(spin.Area.Min - new Vector2(0.5f), spin.Area.Size + Vector2.One)).ToList();
        while (Vector2.Distance(PlaceOf(best), goal) > Cell * 0.75f && open.TryDequeue(out var cell))
        {
            if (Vector2.Distance(PlaceOf(cell), goal) < Vector2.Distance(PlaceOf(best), goal) - 0.01f)
                best = cell;
            foreach (var next in (Point[])[cell + new Point(1, 0), cell - new Point(1, 0), cell + new Point(0, 1), cell - new Point(0, 1)])
                if (!from.ContainsKey(next) && IsFree(PlaceOf(next)))
                {
                    from[next] = cell;
                    open.Enqueue(next);
                }
        }

        var way = new List<Vector2>();
        for (; best != Point.Zero; best = from[best])
            way.Add(PlaceOf(best));
        way.Reverse();
        return way;

        Vector2 PlaceOf(Point cell) => start + cell.ToVector2() * Cell;

        // The boat is long, and keeps its side to the channel where it can't turn.
        bool IsOpenWater(Vector2 place, PassengerCarrier boat) => ((float[])[-1.05f, 0, 1.05f]).All(along =>
        {
            PhysicsWorld.FindInCircle(place + new Vector2(along, 0), 0.39f, mask, found);
            return found.TrueForAll(collider => collider.IsTrigger || collider.Object == boat.Object) || Vector2.Distance(place, start) < 0.6f;
        });

        static bool IsNear(MapObject door, Vector2 place) =>
            Vector2.Distance(door.Position, place) < 1.5f || Vector2.Distance(Vector2.Clamp(place, door.Area.Min, door.Area.Max), place) < 0.5f;

        bool IsFree(Vector2 place)
        {
            if ((doors.Exists(door => IsNear(door, place)) || spinning.Exists(area => area.Contains(place))) && Vector2.Distance(place, start) > 0.6f)
                return false;

            if (Boat is { } boat)
                return IsOpenWater(place, boat);

            // A smaller radius near the start lets a player who stands close to an obstacle get away from it.
            PhysicsWorld.FindInCircle(place + new Vector2(0, 0.1875f), Vector2.Distance(place, start) < 0.6f ? 0.2f : 0.3f, mask, found);
            return found.TrueForAll(static collider => collider.IsTrigger || collider.Object.Tag == "Player");
        }
    }
}
