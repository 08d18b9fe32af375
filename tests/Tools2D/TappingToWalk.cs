/*
 * Taps on places in a scene and checks where the player walks, which way he takes and how the walk
 * ends. Open builds the camera and the player, adds what a test passes in and records the
 * announced targets and results. TapAt turns a world position into a tap, after which time has to
 * run before anything can be checked. Two tests also ask the pathfinder directly, with the
 * player's collider as the shape to move.
 */
using Pathfinding;
using Tests.EngineTests.Content;
using Tools2D;

namespace Tests.Tools2DTests;

public sealed class TappingToWalk : ContentTest
{
    /// <summary>A vertical fence at x = 3 with a gap below, which blocks the straight path.</summary>
    private const string Fence = """, { "name": "Fence", "at": [3, 2.5], "BoxCollider": { "size": [0.25, 6] } }""";

    /// <summary>
    /// Filled by the subscriptions in Open: targets as they are announced, then true for an arrival
    /// or false for a walk given up.
    /// </summary>
    private readonly List<Vector2> _ends = [];
    private readonly List<bool> _results = [];

    /// <summary>
    /// Also finds a PlayerClickToMoveController, so the tests that choose that one use the same
    /// helpers.
    /// </summary>
    private static ClickToMoveController Player => Scenes.FindAll<ClickToMoveController>().Single();

    private static Vector2 Place => Player.Transform.Position;

    /// <summary>
    /// The extra objects are pasted in behind the player, so a non-empty text has to begin with a
    /// comma.
    /// </summary>
    private void Open(string more = "", string controller = nameof(ClickToMoveController))
    {
        WalkOptions.Instance.ClickToMoveEnabled.Value = true;
        OpenScene($$"""
            { "name": "Camera", "Camera": {} },
            { "name": "Player", "Body": {}, "BoxCollider": { "size": [0.5, 0.375], "offset": [0, 0.1875], "rounding": 0.18 },
              "DirectionDataContainer": {}, "WalkManager": { "defaultSpeed": 4 }, "{{controller}}": {} }
            {{more}}
            """);
        // Subscribed before the first tap, so that no event is missed.
        Player.StartsToMoveToObservable.Subscribe(_ends.Add);
        Player.WalkCompleted.Subscribe(_results.Add);
        Frames(2);
    }

    private static void TapAt(float x, float y)
    {
        // The pointer must be moved to the place before the tap, as the tap itself carries no
        // position.
        var point = Camera.Main!.ToScreen(new Vector2(x, y));
        MovePointer(point.X, point.Y);
        Tap(Input.Mouse.Primary);
    }

    [Fact]
    public void A_tap_on_free_ground_leads_straight_there()
    {
        Open();
        TapAt(4, -2);
        Seconds(0.5);
        Assert.True(Player.IsMoving);
        // On the straight line from the origin to (4, -2), y is always -x / 2.
        Assert.Equal(-Place.X / 2, Place.Y, 0.02f);
        // The way is about 4.5 long and takes 1.1 seconds at speed 4, so he is still walking after
        // 0.5 and has arrived after 1.5.
        Seconds(1);
        Assert.Equal([new Vector2(4, -2)], _ends);
        Assert.Equal([true], _results);
        Assert.InRange(Vector2.Distance(Place, new Vector2(4, -2)), 0, 0.05f);
    }

    [Fact]
    public void A_tap_behind_a_fence_leads_round_it_without_a_stop()
    {
        Open(Fence);
        TapAt(5, 0);
        Frames(3);
        while (Player.IsMoving)
        {
            var before = Place;
            Frames(2);
            // Standing still for two frames is allowed only if the walk ended within them, so a
            // halt at a corner of the way fails here.
            Assert.True(!Player.IsMoving || before != Place);
        }

        Assert.Equal([true], _results);
        Assert.InRange(Vector2.Distance(Place, new Vector2(5, 0)), 0, 0.5f);
    }

    [Fact]
    public void Who_can_get_no_further_gives_up()
    {
        Open();
        TapAt(5, 0);
        Seconds(0.2);
        // The cart comes after the tap, when the walk has begun on free ground. Its box is a wall
        // at x = 2, 9 high, and the walker has only come to about 0.8.
        Scenes.Add(new SceneObject("Cart")).AddComponent(new BoxCollider { Size = new Vector2(0.5f, 9), Offset = new Vector2(2, 0) });
        Seconds(2);
        Assert.Equal([false], _results);
        Assert.False(Player.IsMoving);
        Assert.False(Player.Get<DirectionDataContainer>()!.IsMoving.Value);
    }

    [Theory]
    [InlineData(0.2f, 0, 0)]
    [InlineData(2, 0, 4)]
    public void A_search_begins_at_the_start_and_ends_near_the_target(float x, float y, int steps)
    {
        Open();
        var path = new AStarLocalPathfinder(0.5f, 1, LayerMask.Everything, Player.Get<Collider>()!).GetPath(Vector2.Zero, new Vector2(x, y));
        // The path leaves out the start: to (2, 0) it is 0.5, 1, 1.5 and 2. A target only 0.2 away
        // needs no step and gives an empty path, not null.
        Assert.Equal(Enumerable.Range(1, steps).Select(step => new Vector2(step * 0.5f, 0)), path);
    }

    [Fact]
    public void There_is_no_way_into_a_house()
    {
        Open(""", { "name": "House", "at": [4, 0], "BoxCollider": { "size": [3, 3] } }""");
        // The target lies inside the house, which reaches from x = 2.5 to 5.5, and null says that
        // there is no path.
        Assert.Null(new AStarLocalPathfinder(0.5f, 1, LayerMask.Everything, Player.Get<Collider>()!).GetPath(Vector2.Zero, new Vector2(4, 0)));
        TapAt(4, 0);
        Seconds(2);
        // The tap still leads up to the wall: 2.5 less half the player's width is 2.25.
        Assert.InRange(Place.X, 1.5f, 2.3f);
    }

    /// <summary>
    /// In the first case the counter and its side close off the friend, so the player stops below
    /// the counter. In the second the tree has no collider and blocks nothing, so he stops to the
    /// left of the friend.
    /// </summary>
    [Theory]
    [InlineData("""{ "name": "Counter", "at": [4, -1.5], "BoxCollider": { "size": [6, 0.5] } }, { "name": "Side", "at": [1, 0], "BoxCollider": { "size": [0.5, 3] } }""", 4, -2.25)]
    [InlineData("""{ "name": "Tree", "at": [8, 0] }""", 2.75, -1)]
    public void A_tap_on_somebody_leads_beside_them_or_before_their_counter(string near, float x, float y)
    {
        Open($$"""
            , {{near}},
            { "name": "Friend", "at": [4, -1], "Body": {}, "BoxCollider": { "size": [0.5, 0.375], "offset": [0, 0.1875] }, "DirectionDataContainer": {}, "WalkManager": {},
              "children": [ { "name": "Figure", "BoxCollider": { "isTrigger": true, "size": [1, 1.5], "offset": [0, 0.75] } } ] }
            """, nameof(PlayerClickToMoveController));
        // This point lies on the figure's trigger box, above the small solid box at the friend's
        // feet.
        TapAt(4, 0);
        Seconds(4);
        Assert.Equal(x, Place.X, 0.5);
        Assert.Equal(y, Place.Y, 0.5);
    }

    /// <summary>
    /// The first tap hits the house above the door, the second the door itself. The gate close by
    /// must not be chosen instead.
    /// </summary>
    [Theory]
    [InlineData(4.25f, -1)]
    [InlineData(4, -1.6f)]
    public void A_tap_on_a_door_leads_to_its_threshold(float x, float y)
    {
        // The doors react to the tag Guest, which the player lacks, so he is not carried off and
        // his place can be checked.
        Open("""
            , { "name": "House", "at": [4, 0], "BoxCollider": { "size": [3, 3] } },
            { "name": "Gate", "at": [4.625, -3.5], "BoxCollider": { "size": [0.25, 3], "isTrigger": true }, "ObjectTeleporterByTag": { "destination": "#", "tag": "Guest" } },
            { "name": "Door", "at": [4, -1.75], "BoxCollider": { "size": [1, 0.5], "isTrigger": true }, "ObjectTeleporterByTag": { "destination": "#", "tag": "Guest" } }
            """, nameof(PlayerClickToMoveController));
        TapAt(x, y);
        Seconds(3);
        Assert.InRange(Place.X, 3.5f, 4.5f);
        Assert.InRange(Place.Y, -2.5f, -1.5f);
    }

    [Fact]
    public void A_tap_beside_two_doors_leads_through_the_nearer_one()
    {
        Open("""
            , { "name": "Near", "at": [9, 0] }, { "name": "Far", "at": [-9, 0] },
            { "name": "Gate", "at": [5, 0], "BoxCollider": { "size": [0.25, 3], "isTrigger": true }, "ObjectTeleporterByTag": { "destination": "#Far" } },
            { "name": "Door", "at": [4, 1], "BoxCollider": { "size": [1, 0.25], "isTrigger": true }, "ObjectTeleporterByTag": { "destination": "#Near" } }
            """, nameof(PlayerClickToMoveController));
        // The tap is 0.625 below the edge of Door and 0.875 from that of Gate. Door leads to Near,
        // at x = 9.
        TapAt(4, 0.25f);
        Seconds(3);
        Assert.Equal(new Vector2(9, 0), Place);
    }

    [Fact]
    public void A_tap_on_what_lies_on_a_table_leads_before_it()
    {
        Open(""", { "name": "Table", "at": [4, 0], "BoxCollider": { "size": [5, 2.5] } }""", nameof(PlayerClickToMoveController));
        // The tap lies within the table, whose lower edge is at y = -1.25, so he has to stop below
        // that edge at about the same x.
        TapAt(4, -0.25f);
        Seconds(3);
        Assert.InRange(Place.X, 3.5f, 4.5f);
        Assert.InRange(Place.Y, -2.5f, -1.5f);
    }
}
