/*
 * Checks gates that carry a walker elsewhere behind a darkened screen, provided the walk goes in
 * the gate's direction. The constructor writes the fader and opens a scene where Gate leads to
 * Garden and WayBack leads to Street. Tests walk through WalkManager or call Teleport directly,
 * let the fade pass, and then read position, direction and darkness.
 */
using RPG2D;
using Tests.EngineTests.Content;
using Tools2D;
using UITools;

namespace Tests.RPG2DTests;

/// <summary>A gate at x = 3 that leads to the right, to (20, 5), where people look up. A way back begins two steps further.</summary>
public sealed class WalkingThroughDoors : ContentTest
{
    private const float Fade = 0.2f;

    private readonly Scene _scene;

    public WalkingThroughDoors()
    {
        // Darkening and clearing take 0.2 seconds each, which sets the waits in the tests below.
        Write("Singletons/ScreenFader.json", $$"""
            { "rect": "stretch", "Canvas": {}, "CanvasGroup": { "alpha": 0 }, "FadeAnimator": { "showDuration": {{Fade}}, "hideDuration": {{Fade}} }, "ScreenFader": { "fadeAnimator": "#" } }
            """);
        _scene = OpenScene("""
            {
              "name": "Player", "tag": "Player", "Body": {}, "BoxCollider": { "size": [0.5, 0.5] }, "DirectionDataContainer": {}, "WalkManager": { "defaultSpeed": 4 }
            },
            {
              "name": "Gate", "at": [3, 0], "BoxCollider": { "isTrigger": true },
              "DirectionalObjectTeleporterOnTriggerEnter2D": { "destination": "#Garden", "direction": "right", "destinationDirection": "up" },
              "ObjectEnabler": { "gameObject": "#Lamp" }
            },
            {
              "name": "WayBack", "at": [22, 5], "BoxCollider": { "isTrigger": true },
              "DirectionalObjectTeleporterOnTriggerEnter2D": { "destination": "#Street", "direction": "right" }
            },
            { "name": "Garden", "at": [20, 5] }, { "name": "Street" }, { "name": "Lamp", "active": false }
            """);
        Frames();
    }

    private WalkManager Player => Find("Player").Get<WalkManager>()!;

    private static float Darkness => ScreenFader.Instance.Get<CanvasGroup>()!.Alpha;

    private SceneObject Find(string name) => _scene.Roots.Single(root => root.Name == name);

    [Fact]
    public void Only_who_walks_in_the_direction_of_the_gate_passes_it()
    {
        // Standing in the gate does not count as entering it, and neither does walking up, since
        // the gate asks for right.
        Player.Transform.Position = new Vector2(3, 0);
        Seconds(0.5);
        Assert.Equal(new Vector2(3, 0), Player.GetPosition());
        Player.WalkTo(Direction2D.Up, 1);
        Frames(3);
        Assert.Equal(0, Darkness);

        Player.Stop();
        Player.Transform.Position = new Vector2(0, 0);
        Player.WalkTo(Direction2D.Right, 1);
        // At speed 4 the gate's centre is 0.75 seconds away, so this moment falls into the dark
        // phase. The second wait outlasts the rest of the fade.
        Seconds(0.9);
        Assert.True(Darkness > 0.5f);
        Assert.True(Find("Lamp").ActiveSelf);
        Seconds(0.9);
        Assert.Equal((new Vector2(20, 5), Direction2D.Up, 0f), (Player.GetPosition(), Player.Get<DirectionDataContainer>()!.CurrentDirection, Darkness));
    }

    [Fact]
    public void A_held_key_leads_through_one_door_only()
    {
        // Walking and fading leave enough time to cover the two units to WayBack. A height of 5
        // shows that the held key did not lead through it as well.
        HoldRight(1.7);
        Assert.Equal(5, Player.GetPosition().Y);

        // Only after a stop does a new walk open the next gate; Street then gives the height 0.
        Player.Stop();
        Player.Transform.Position = new Vector2(22, 5);
        Frames(2);
        HoldRight(0.3);
        Assert.Equal(0, Player.GetPosition().Y);

        void HoldRight(double seconds)
        {
            // Repeats the walk command before each frame, as a held key would.
            for (var end = Time.Now + seconds; Time.Now < end; Frames())
                Player.WalkTo(Direction2D.Right, 1);
        }
    }

    [Fact]
    public void Whoever_is_sent_need_not_walk()
    {
        var gate = Find("Gate").Get<DirectionalObjectTeleporterOnTriggerEnter2D>()!;
        // Garden has no WalkManager and is the gate's own destination; sending it must not hinder
        // the player's turn.
        gate.Teleport(Find("Garden"));
        gate.Teleport(Player.Object);
        Assert.False(gate.CanBeTeleported(Player.Object));
        // Just past the darkening, when the player has been moved but the screen is not clear yet.
        Seconds(Fade + 0.05);
        Assert.Equal(new Vector2(20, 5), Player.GetPosition());
        Seconds(0.4);
        Assert.True(gate.CanBeTeleported(Player.Object));
    }
}
