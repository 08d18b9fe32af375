/*
 * Puts walkers into scenes with each other, with doors, areas and tiles, and checks where they end
 * up, where they look and what was fired. Parts gives each walker the same body and speed, and The
 * finds one by its name. Bellman, shared with the trigger tests, counts what the areas fire.
 * Assets such as the screen stack are written before OpenScene, since the scene names them.
 * Walking needs time, so each test lets frames pass between an order and its check.
 */
using Tests.EngineTests.Content;
using Tests.ToolsTests;
using Tools2D;

namespace Tests.Tools2DTests;

public sealed class WalkersAmongEachOther : ContentTest
{
    /// <summary>
    /// Properties without outer braces or a comma at the end, to be pasted into an object behind
    /// its name. The box is half a unit wide, which the distances below rely on.
    /// </summary>
    private const string Parts = """
        "Body": {}, "BoxCollider": { "size": [0.5, 0.5] }, "DirectionDataContainer": {}, "WalkManager": { "defaultSpeed": 4 }
        """;

    /// <summary>
    /// Searches only objects with a WalkManager, so doors and areas cannot be found with it, and
    /// two walkers of the same name would throw.
    /// </summary>
    private static SceneObject The(string name) => Scenes.FindAll<WalkManager>().Single(walker => walker.Object.Name == name).Object;

    private static int Rings => Scenes.FindAll<Bellman>().Single().Rings;

    [Fact]
    public void A_follower_walks_behind_the_leader_looks_the_same_way_and_is_never_left_behind()
    {
        OpenScene($$"""
            { "name": "Mio", {{Parts}} },
            { "name": "Dog", "at": [-3, 2], {{Parts}}, "TargetFollowWalkerAI": { "onStart": true, "debugTarget": "#Mio" } }
            """);
        The("Mio").Get<WalkManager>()!.WalkTo(new Vector2(6, 0), 1);
        Seconds(3);
        // The leader stops at x = 6 and the dog one unit behind him.
        Assert.InRange(Vector2.Distance(new Vector2(5, 0), The("Dog").Transform.Position), 0, 0.15f);
        Assert.Equal(Direction2D.Right, The("Dog").Get<DirectionDataContainer>()!.CurrentDirection);
        Assert.False(The("Dog").Get<DirectionDataContainer>()!.IsMoving.Value);

        // On foot the dog would need more than six seconds for these 25 units, so being near after
        // two frames means that it was moved there.
        The("Mio").Transform.Position = new Vector2(30, 0);
        Frames(2);
        Assert.InRange(The("Dog").Transform.Position.X, 28, 31);
    }

    [Fact]
    public void A_door_opens_for_those_who_walk_into_it()
    {
        OpenScene($$"""
            { "name": "Mio", "tag": "Player", {{Parts}} },
            { "name": "Dog", "at": [2, 1], {{Parts}} },
            { "name": "Door", "at": [2, 0], "BoxCollider": { "size": [1, 3], "isTrigger": true },
              "TriggerOnWalkerWithTagEnter2D": { "tag": "Player", "directionConstrain": "up", "onlyIfPlayerIsMoving": true, "alsoStopWalker": true }, "Bellman": {} }
            """);
        var walker = The("Mio").Get<WalkManager>()!;
        walker.WalkTo(new Vector2(2, 0), 1);
        Seconds(1);
        // Mio stands in the door but came walking to the right, and the dog inside it lacks the
        // tag, so neither may ring.
        Assert.Equal(0, Rings);
        // The dog stands right above Mio and would block the way up.
        The("Dog").Transform.Position = new Vector2(9, 9);
        Frames(3);
        walker.WalkTo(Direction2D.Up, 1);
        Frames(3);
        // Turning upwards inside the area is enough; he need not leave and enter again.
        Assert.Equal(1, Rings);
        Seconds(1);
        // The door stops him. Otherwise a second at speed 4 would take him about 4 units up.
        Assert.InRange(The("Mio").Transform.Position.Y, 0, 0.3f);
    }

    [Fact]
    public void An_area_notices_who_steps_into_it_not_who_could_reach_it()
    {
        OpenScene($$"""
            { "name": "Mio", {{Parts}}, "children": [{ "name": "Reach", "CircleCollider": { "isTrigger": true, "radius": 2 } }] },
            { "name": "Mat", "at": [4, 0], "BoxCollider": { "size": [1, 1], "isTrigger": true }, "TriggerOnEnter2D": {}, "Bellman": {} }
            """);
        // At x = 2.5 the reach extends to 4.5, over the mat that begins at 3.5, but the body ends
        // at 2.75.
        The("Mio").Get<WalkManager>()!.WalkTo(new Vector2(2.5f, 0), 1);
        Seconds(1);
        Assert.Equal(0, Rings);
        The("Mio").Get<WalkManager>()!.WalkTo(new Vector2(4, 0), 1);
        Seconds(1);
        Assert.Equal(1, Rings);
    }

    [Fact]
    public void A_stroller_who_is_spoken_to_stands_and_looks_at_the_speaker()
    {
        // The screen belongs to the stack that the stroller is given, which is how an open
        // conversation reaches him.
        Write("Stack.json", """{ "type": "UIScreenStack" }""");
        Write("Layer.json", """{ "type": "UIScreenLayer" }""");
        Write("Talk.json", """{ "type": "UIScreen", "layer": "Layer", "stack": "Stack" }""");
        OpenScene($$"""{ "name": "Mio", {{Parts}}, "RandomWalkerAI": { "stack": "Stack", "areaTop": 0, "areaDown": 0, "areaLeft": 50, "areaRight": 50 } }""");
        Frames(10);
        var (place, looks) = (The("Mio").Transform.Position, The("Mio").Get<DirectionDataContainer>()!);
        Assert.True(looks.IsMoving.Value);

        // Set by hand as a speaker would do it; the stroller must not turn away again while the
        // screen is open.
        looks.SetDirection(Direction2D.Up);
        Assets.Load<UIFlow.UIScreen>("Talk").Open();
        // In these 30 frames he would walk about 2 units, so a distance within 0.1 means that he
        // stands.
        Frames(30);
        Assert.Equal((Direction2D.Up, false), (looks.CurrentDirection, looks.IsMoving.Value));
        Assert.InRange(Vector2.Distance(place, The("Mio").Transform.Position), 0, 0.1f);

        Assets.Load<UIFlow.UIScreen>("Talk").Close();
        Frames(10);
        Assert.True(looks.IsMoving.Value);
    }

    [Fact]
    public void A_stroller_steps_aside_for_the_player()
    {
        Write("Stack.json", """{ "type": "UIScreenStack" }""");
        // The areas are 0 in all directions, so Sora does not stroll by herself and moves only to
        // make way. Her box overlaps the line on which Mio walks.
        OpenScene($$"""
            { "name": "Mio", "tag": "Player", {{Parts}} },
            { "name": "Sora", "at": [2, 0.1], {{Parts}}, "PlayerAvoider": {}, "RandomWalkerAI": { "stack": "Stack", "areaTop": 0, "areaDown": 0, "areaLeft": 0, "areaRight": 0 } }
            """);
        The("Mio").Get<WalkManager>()!.WalkTo(new Vector2(4, 0), 1);
        Seconds(1.5);

        Assert.InRange(Vector2.Distance(new Vector2(4, 0), The("Mio").Transform.Position), 0, 0.1f);
        // Both boxes are 0.5 high, so he can pass only when their centres are at least 0.5 apart.
        Assert.InRange(The("Sora").Transform.Position.Y, 0.5f, 1);
    }

    /// <summary>The area has no height, so each stroller can only walk towards the other, who stands in the way, or back.</summary>
    [Theory]
    [InlineData("""{ "name": "Mio", "tag": "Player", PARTS }""")]
    [InlineData("""{ "name": "Mio", PARTS, "RandomWalkerAI": { "stack": "Stack", "areaTop": 0, "areaDown": 0, "areaLeft": 4, "areaRight": 0, "stopPeriodMaxSecond": 1 } }""")]
    public void A_stroller_whose_way_is_blocked_rests_and_then_walks_on(string other)
    {
        Write("Stack.json", """{ "type": "UIScreenStack" }""");
        // The word PARTS in the test data is replaced here by the shared properties before the
        // scene is opened.
        OpenScene(other.Replace("PARTS", Parts) + $$"""
            , { "name": "Sora", "at": [-1, 0], {{Parts}}, "PlayerAvoider": {}, "RandomWalkerAI": { "stack": "Stack", "areaTop": 0, "areaDown": 0, "areaLeft": 1, "areaRight": 4, "stopPeriodMaxSecond": 1 } }
            """);
        var (sora, places, longest) = (The("Sora"), new List<float>(), 0);
        // Runs 3600 frames, one minute, and counts how many in a row leave the position exactly
        // the same. Any movement sets the count back to 0, and longest keeps the highest one.
        for (var (frame, still) = (0, 0); frame < 60 * 60; frame++)
        {
            places.Add(sora.Transform.Position.X);
            Frames(1);
            still = places[^1] == sora.Transform.Position.X ? still + 1 : 0;
            longest = Math.Max(longest, still);
        }

        // Sora's area reaches from x = -2 to 3, so she can cover 5 at most, and less than 0.75
        // would mean that she is stuck.
        Assert.InRange(places.Max() - places.Min(), 0.75f, 5);
        // At 60 frames a second, the longest rest lies between 1 and 20 seconds.
        Assert.InRange(longest, 60, 60 * 20);
    }

    [Fact]
    public void Who_steps_on_a_spin_tile_slides_to_the_next_stop()
    {
        // The solid wall lies across the way from the spinner to the stop, so the slide has to
        // pass through it.
        OpenScene($$"""
            { "name": "Mio", {{Parts}} },
            { "name": "Spinner", "at": [2, 0], "BoxCollider": { "size": [1, 1], "isTrigger": true }, "DirectionDataContainer": { "initDirection": "up" },
              "TriggerOnEnter2D": {}, "WalkerSpinnerAndMoveToInfinity": { "spinCenterPosition": "#Spinner" } },
            { "name": "Stop", "at": [2, 5], "BoxCollider": { "size": [1, 1], "isTrigger": true },
              "TriggerOnEnter2D": {}, "SpinnerStopper": { "destination": "#Stop" } },
            { "name": "Wall", "at": [2, 2.5], "BoxCollider": { "size": [3, 0.2] } }
            """);
        The("Mio").Get<WalkManager>()!.WalkTo(Direction2D.Right, 1);
        Seconds(1);
        Assert.True(The("Mio").Get<DirectionDataContainer>()!.IsSpinning.Value);
        Seconds(2);
        Assert.False(The("Mio").Get<DirectionDataContainer>()!.IsSpinning.Value);
        // After the slide the walker has to be solid again, or he could go on walking through
        // walls.
        Assert.False(The("Mio").Get<Collider>()!.IsTrigger);
        Assert.InRange(Vector2.Distance(new Vector2(2, 5), The("Mio").Transform.Position), 0, 0.05f);
    }
}
