/*
 * Tests the scene files of the world one by one for things that a player cannot get to. FindGround
 * floods outwards from the player's start and returns the positions where the player fits. The
 * first test measures from these positions to interactable things and doors. The second completes
 * the quests objective by objective and, whenever the set of things changes, uses FindNearest and
 * FindTarget to check that a player standing beside a thing really gets it as the target.
 */
using Quest;
using RPG2D;
using SceneTools;
using Tools2D;

namespace Tests.GeographyTests;

/// <summary>Every place of the world is complete, and nothing in it is out of reach.</summary>
public sealed class ReachableThings : GameTest
{
    /// <summary>The grid spacing of the tested positions, in units.</summary>
    private const float Step = 0.25f;

    /// <summary>The depth of the player's feet plus half a step: within this distance of a tested position they still touch a door.</summary>
    private const float Feet = 0.5f;

    /// <summary>
    /// Built from the file names, so a new scene with an underscore in its name is tested without a
    /// change here. Sorting keeps the order of the cases the same on different file systems.
    /// </summary>
    public static TheoryData<string> Places => new(Directory.GetFiles(Path.Combine(Repository, "content", "Scenes"), "*_*.json").Select(Path.GetFileNameWithoutExtension).Order()!);

    [Theory]
    [MemberData(nameof(Places))]
    public void In(string place)
    {
        // A scene file must also be listed for travel, under a tag equal to its file name.
        Assert.Contains(Assets.Load<GameSceneList>("Travel/Scenes").Value, scene => scene.Tag == place);
        Scenes.Load("Scenes/" + place);
        Seconds(1);
        var map = Scenes.Find<SceneMap>()!.Map;
        Assert.Equal(map.OfKind("bubbles").Count(), Scenes.Find<MapCrowd>()!.Object.Children.Count);

        var ground = FindGround(Scenes.FindTagged("Player")!);
        // The bounds of the reach are as wide as its diameter, so half of that is the radius.
        var reach = Scenes.Find<Interactor>()!.Reach!.Bounds.Width / 2;
        // Inactive things count too, since a later stage of a quest may show them.
        foreach (var thing in Scenes.FindAll<BaseInteractable>(includeInactive: true).Where(static thing => thing is not VocabularyInteractable))
        {
            var area = thing.GetAllBelow<Collider>(includeInactive: true).First(static collider => collider.IsTrigger).Bounds;
            Assert.True(DistanceTo(area) < reach, $"{thing.Object.Path()} is {DistanceTo(area)} away.");
        }

        // A door works by touch and not by the player's reach, hence the smaller limit.
        foreach (var door in map.OfKind("door"))
            Assert.True(DistanceTo(door.Area) < Feet, $"{door} is {DistanceTo(door.Area)} away.");

        // Clamping a spot to the area gives the area's nearest point, and a spot inside gives
        // distance 0. From (0, 0) to an area between (1, -1) and (3, 1), the nearest point is (1,
        // 0) and the distance 1.
        float DistanceTo(Area area) => ground.Min(spot => Vector2.Distance(spot, Vector2.Clamp(spot, area.Min, area.Max)));
    }

    /// <summary>Plays through all quests, because they bring people and things to a place and take them away.</summary>
    [Theory]
    [MemberData(nameof(Places))]
    public void Whatever_the_player_walks_up_to_is_the_target_in(string place)
    {
        Scenes.Load("Scenes/" + place);
        Seconds(1);
        var (quests, seen, missed) = (Assets.Load<QuestSaveDataHolder>("Saves/Quests"), new HashSet<string>(), new List<string>());
        LookAround("the start");
        foreach (var quest in Assets.Load<QuestArrayDataHolder>("Story/Quests").Value)
            foreach (var objective in quest.GetObjectives())
            {
                // Progress adds up: each objective is completed on top of the earlier ones. No
                // frame runs before the look around, so it sees what the completion changes at
                // once.
                quests.CompleteObjective(quest, objective, autoSwitchToQuest: true);
                LookAround(objective.Key);
            }

        // Misses are gathered over the stages and reported together, so one run shows them all.
        Assert.True(missed.Count == 0, string.Join('\n', missed));

        void LookAround(string stage)
        {
            // Paths and priorities together identify a stage. If the same combination was checked
            // before, the costly search is skipped.
            var things = Scenes.FindAll<BaseInteractable>().Where(static thing => thing is not VocabularyInteractable).ToArray();
            if (!seen.Add(string.Join(' ', things.Select(static thing => thing.Object.Path() + thing.Priority))))
                return;

            // Searched anew for each new stage, because people and things that come or go can
            // block or open a way.
            var (player, ground) = (Scenes.Find<Interactor>()!, FindGround(Scenes.FindTagged("Player")!));
            foreach (var thing in things)
                if (!FindNearest(ground, thing.Transform.Position).Exists(spot => FindTarget(player, spot, thing.Transform.Position) == thing))
                    missed.Add($"{thing.Object.Path()} is never the target of a player beside it, after {stage}.");
        }
    }

    /// <summary>
    /// Keeps the spots less than two steps, or 0.5 units, farther away than the nearest one: if
    /// that is 1.0 away, those below 1.5 stay. The ground holds at least the start position, so Min
    /// has something to work on.
    /// </summary>
    private static List<Vector2> FindNearest(List<Vector2> ground, Vector2 place)
    {
        var nearest = ground.Min(spot => Vector2.Distance(spot, place));
        return ground.FindAll(spot => Vector2.Distance(spot, place) < nearest + 2 * Step);
    }

    /// <summary>The target of a player who stands at a position and looks at a place.</summary>
    private static IInteractable? FindTarget(Interactor player, Vector2 position, Vector2 place)
    {
        // No frame runs while the player is moved about, so the things in reach are collected here
        // with a circle query and handed over as candidates by hand.
        var inReach = new List<Collider>();
        PhysicsWorld.FindInCircle(position, player.Reach!.Bounds.Width / 2, LayerMask.Everything, inReach);
        var candidates = inReach.Select(static collider => collider.Get<IInteractable>()).OfType<BaseInteractable>().ToList();

        var before = player.Transform.Position;
        player.Transform.Position = position;
        candidates.ForEach(player.AddCandidate);
        // Position, candidates and direction must be in place before RefreshTarget, which chooses
        // from them.
        player.Get<DirectionDataContainer>()!.SetDirection(place - position);
        player.RefreshTarget();
        var target = player.Target.Value;
        // Leaves the player without these candidates and back in the old position for the next
        // spot. The direction may stay, as the next call sets its own.
        candidates.ForEach(player.RemoveCandidate);
        player.Transform.Position = before;
        return target;
    }

    /// <summary>
    /// A breadth-first search over grid cells counted from the player's start, which is itself
    /// taken as free without a check. Whole-numbered cells make the lookup in the set exact, which
    /// sums of fractions might not be. The search ends only when no free neighbour is left, so
    /// colliders must enclose the ground.
    /// </summary>
    private static List<Vector2> FindGround(SceneObject player)
    {
        var (start, layers, found) = (player.Transform.Position, player.Get<Body>()!.Meets, new List<Collider>());
        var (reached, open) = (new HashSet<Point> { Point.Zero }, new Queue<Point>([Point.Zero]));
        while (open.TryDequeue(out var cell))
            foreach (var next in (Point[])[cell + new Point(1, 0), cell - new Point(1, 0), cell + new Point(0, 1), cell - new Point(0, 1)])
                if (!reached.Contains(next) && IsFree(PlaceOf(next)))
                {
                    // Marked when queued and not when visited, so that two neighbours cannot queue
                    // the same cell twice.
                    reached.Add(next);
                    open.Enqueue(next);
                }

        return [.. reached.Select(PlaceOf)];

        Vector2 PlaceOf(Point cell) => start + cell.ToVector2() * Step;

        // Tests a circle slightly above the position against the layers that the player's body
        // meets. Triggers do not block, nor does the player, nor someone who walks about and will
        // not stand there for good.
        bool IsFree(Vector2 place)
        {
            PhysicsWorld.FindInCircle(place + new Vector2(0, 0.1875f), 0.28f, layers, found);
            return found.TrueForAll(static collider => collider.IsTrigger || collider.Object.Tag == "Player" || collider.Get<RandomWalkerAI>() != null);
        }
    }
}
