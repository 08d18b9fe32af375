/*
 * Checks how a single walker turns, moves, pauses and arrives. Walker holds the properties shared
 * by the scenes, and The and Facing look the walker up anew on each use, so a scene must be open.
 * Distances follow from the default speed of 4 units a second, multiplied by the second argument
 * of WalkTo.
 */
using Tests.EngineTests.Content;
using Tools2D;

namespace Tests.Tools2DTests;

public sealed class Walking : ContentTest
{
    /// <summary>
    /// He looks to the left at first, so that a turn to the right can be noticed.
    /// </summary>
    private const string Walker = """
        "Body": { "glides": true }, "BoxCollider": { "size": [0.5, 0.5] }, "DirectionDataContainer": { "initDirection": "left" },
        "WalkManager": { "defaultSpeed": 4 }
        """;

    private static WalkManager The => Scenes.FindAll<WalkManager>().Single();

    private static DirectionDataContainer Facing => The.Get<DirectionDataContainer>()!;

    private static string Look => $"{Facing.CurrentDirection}{(Facing.IsMoving.Value ? " moving" : "")}";

    /// <summary>
    /// The longer axis decides. On a tie the side wins when going up and Down wins when going down,
    /// and no movement at all counts as Down.
    /// </summary>
    [Theory]
    [InlineData(1, 3, "Up")]
    [InlineData(3, -1, "Right")]
    [InlineData(1, 1, "Right")]
    [InlineData(-1, 1, "Left")]
    [InlineData(1, -1, "Down")]
    [InlineData(-1, -1, "Down")]
    [InlineData(0, 0, "Down")]
    public void Who_goes_between_two_directions_looks_to_the_side_upwards_and_down_downwards(float x, float y, string direction) =>
        Assert.Equal(direction, $"{new Vector2(x, y).ToDirection()}");

    [Fact]
    public void A_walk_leads_exactly_to_its_end_and_tells_of_it_once()
    {
        OpenScene($$"""{ "name": "Mio", {{Walker}} }""");
        var arrivals = 0;
        The.WalkTo(new Vector2(2, 1), 2.5f).Subscribe(_ => arrivals++);
        // The order alone changes nothing yet; he turns and moves only when frames pass.
        Assert.Equal("Left", Look);
        Frames(2);
        Assert.Equal("Right moving", Look);

        Seconds(1);
        Assert.True(Vector2.Distance(new Vector2(2, 1), The.GetPosition()) <= 0.05f);
        Assert.Equal("Right", Look);
        // Stopping after the arrival must not announce it a second time.
        The.Stop();
        Assert.Equal(1, arrivals);
    }

    [Fact]
    public void The_next_leg_begins_in_the_arrival_of_the_last_and_may_end_in_the_same_frame()
    {
        OpenScene($$"""{ "name": "Mio", {{Walker}} }""");
        var arrivals = new List<string>();
        The.WalkTo(new Vector2(0.2f, 0), 1).Subscribe(_ =>
        {
            arrivals.Add("first");
            // Ordered while the first arrival is still being told, so ending the first walk must
            // not wipe out the new one.
            The.WalkTo(new Vector2(0.2f, 0.2f), 1).Subscribe(_ => arrivals.Add("second"));
        });

        // Each leg is 0.2 long and takes 0.05 seconds, so both fit well into this one advance.
        Engine.Advance(0.5);
        Assert.Equal(["first", "second"], arrivals);
    }

    [Fact]
    public void A_pause_keeps_the_destination_and_slow_ground_the_direction()
    {
        OpenScene($$"""
            { "name": "Mio", {{Walker}} },
            { "name": "Mud", "at": [5, 0], "BoxCollider": { "size": [4, 4], "isTrigger": true }, "WalkSpeedAreaModifier": {} }
            """);
        The.Pause();
        // Ordered during the pause: he stays at 0, but the direction is kept and followed after
        // Resume.
        The.WalkTo(Direction2D.Right, 1);
        Seconds(1);
        Assert.Equal(0, The.GetPosition().X);
        The.Resume();
        Seconds(0.5);
        Assert.Equal(2, The.GetPosition().X, 0.1f);
        Assert.Equal(4, The.CurrentSpeed);
        Seconds(0.5);
        // The mud reaches from x = 3 to 7. One second after Resume he is inside it, and his speed
        // is halved.
        Assert.Equal(2, The.CurrentSpeed);
        Seconds(2.5);
        Assert.Equal(4, The.CurrentSpeed);
    }

    [Fact]
    public void Somebody_who_walks_is_never_shown_standing_still()
    {
        OpenScene($$"""{ "name": "Mio", {{Walker}} }""");
        The.WalkTo(Direction2D.Right, 1);
        Frames(5);
        for (var i = 0; i < 60; i++)
        {
            var before = The.GetPosition().X;
            Frames();
            // Each frame has to show its full share of the way, with no frame left out and made up
            // for in the next.
            Assert.Equal(4 / 60f, The.GetPosition().X - before, 0.001f);
        }

        The.Transform.Position = new Vector2(-3, 0);
        Frames();
        // After being moved by hand he goes on from the new place, about 0.07 in one frame. A
        // position blended with the old one, beyond x = 4, would fall outside this range.
        Assert.InRange(The.GetPosition().X, -3, -2.8f);
    }
}
