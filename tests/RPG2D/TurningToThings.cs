/*
 * Checks how the player's Interactor chooses a target among the things in reach, and how a key, a
 * click or an automatic trigger begins an interaction. The constructor writes the assets that the
 * player's components refer to by name, so they exist before Open builds a scene from JSON. Tests
 * then turn the player, move things or send input, and read the target's name or the counters that
 * Lamp keeps.
 */
using RPG2D;
using RPG2D.Views;
using Tests.EngineTests.Content;
using Tools2D;

namespace Tests.RPG2DTests;

/// <summary>A thing whose interaction lasts until the test ends it.</summary>
public sealed class Lamp : Component, IInteractable
{
    [Authored] private int _priority;

    public readonly Subject<Unit> Over = new();

    public int Uses { get; private set; }

    public int Cancellations { get; private set; }

    public Sprite? Image => null;

    public bool IsImpactingInteractorDirection => true;

    public int Priority => _priority;

    public Color Color => Color.Red;

    public void PreInteractionAction(Interactor interactor) { }

    public Observable<Unit> InteractionAction(Interactor interactor)
    {
        // The same subject is handed out at every use, so a test ends the interaction by sending a
        // value or completing it.
        Uses++;
        return Over;
    }

    public void CancelInteraction() => Cancellations++;
}

/// <summary>The player stands at (0, 0), looks to the right and reaches two units far.</summary>
public sealed class TurningToThings : ContentTest
{
    public TurningToThings()
    {
        Write("Interact.json", """{ "type": "InputAction", "bindings": ["Keyboard/e"] }""");
        // The mark has a collider of its own so that a click on it can be taken for a click on its
        // thing.
        Write("Mark.json", """{ "SpriteRenderer": {}, "BoxCollider": { "isTrigger": true } }""");
    }

    private static Interactor Player => Scenes.FindAll<Interactor>().Single();

    /// <summary>
    /// Gives an empty name when there is no target, so tests can compare strings without a null
    /// check.
    /// </summary>
    private static string Target => (Player.Target.Value as Component)?.Object.Name ?? "";

    private static Lamp Find(string name) => Scenes.FindAll<Lamp>().Single(lamp => lamp.Object.Name == name);

    private Scene Open(string things)
    {
        // With two dollar signs, single braces stay literal JSON and only doubled ones insert a
        // value.
        var scene = OpenScene($$"""
            { "name": "Camera", "Camera": {} },
            {
              "name": "Player", "Body": {}, "BoxCollider": { "size": [0.5, 0.5] }, "DirectionDataContainer": { "initDirection": "right" },
              "Interactor": {}, "InteractionController": { "interactionActionRef": "Interact" },
              "CurrentInteractionTargetIndicatorView": { "indicatorPrefab": "Mark" },
              "children": [{ "name": "Reach", "CircleCollider": { "isTrigger": true, "radius": 2 } }]
            },
            {{things}}
            """);
        Frames(5);
        return scene;
    }

    /// <summary>
    /// The last parameter is put inside the Lamp object as raw JSON, for example "priority": 9,
    /// which fills the authored field.
    /// </summary>
    private static string Thing(string name, double x, double y, string more = "") =>
        $$"""{ "name": "{{name}}", "at": [{{x}}, {{y}}], "BoxCollider": { "size": [0.5, 0.5] }, "Lamp": { {{more}} } }""";

    private static void ClickAt(float x, float y)
    {
        var place = Camera.Main!.ToScreen(new Vector2(x, y));
        Click(place.X, place.Y);
    }

    [Fact]
    public void Whom_the_player_has_clicked_on_answers_before_all_others_in_reach()
    {
        // Near has everything in its favour: it is faced, has priority 3 and lies 1 away against
        // 1.5. The preference must outweigh all three, and it acts at once, without a frame in
        // between.
        Open("""{ "name": "Near", "at": [1, 0], "BoxCollider": {}, "Lamp": { "priority": 3 } }, { "name": "Meant", "at": [0, 1.5], "BoxCollider": {}, "Lamp": {} }""");
        Frames(3);
        Assert.Equal("Near", Target);

        Player.Preferred = Find("Meant");
        Assert.Equal("Meant", Target);
        Player.Preferred = null;
        Assert.Equal("Near", Target);
    }

    [Fact]
    public void Facing_comes_before_priority_and_priority_before_distance()
    {
        // Reach has a radius of 2. Far lies 9 away, so its priority of 9 counts for nothing yet.
        // Right wins at 1.5 because the player faces it, although Left is nearer at 1.
        Open(string.Join(", ", Thing("Left", -1, 0), Thing("Right", 1.5, 0), Thing("Above", 0, 1.2), Thing("Far", 9, 0, "\"priority\": 9")));
        Assert.Equal("Right", Target);
        Player.Get<DirectionDataContainer>()!.SetDirection(Direction2D.Up);
        Assert.Equal("Above", Target);
        // Nobody stands below and the priorities in reach are equal, so distance decides: Left at
        // 1 beats Above at 1.2 and Right at 1.5.
        Player.Get<DirectionDataContainer>()!.SetDirection(Direction2D.Down);
        Assert.Equal("Left", Target);

        // At 1.9 Far is just inside the reach. The player still looks down, where nobody is, so
        // priority 9 now beats the nearer Left.
        Find("Far").Transform.Position = new Vector2(0, 1.9f);
        Frames(2);
        Assert.Equal("Far", Target);
        Player.Get<DirectionDataContainer>()!.SetDirection(Direction2D.Right);
        Assert.Equal("Right", Target);
        Player.Get<DirectionDataContainer>()!.SetDirection(Direction2D.Down);
        Assert.Equal("Far", Target);
        Find("Far").Object.Destroy();
        Frames(3);
        Assert.Equal("Left", Target);

        // The player stands still, and somebody comes nearer.
        Player.Get<DirectionDataContainer>()!.SetDirection(Direction2D.Right);
        // Above and Right are now both faced with equal priority, and 1 is nearer than 1.5. The
        // target has to change although the player neither moved nor turned.
        Find("Above").Transform.Position = new Vector2(1, 0);
        Frames(2);
        Assert.Equal("Above", Target);
    }

    [Fact]
    public void A_key_or_a_tap_begins_what_is_in_reach_and_the_player_turns_there()
    {
        Open(string.Join(", ", Thing("Left", -1.5, 0), Thing("Right", 1.5, 0), Thing("Far", 5, 0)));
        Tap(Key.E);
        Assert.Equal((0, 1), (Find("Left").Uses, Find("Right").Uses));

        // Right's interaction has not ended, yet a click on Left begins another one and turns the
        // player to it.
        ClickAt(-1.5f, 0);
        Assert.Equal((1, 1), (Find("Left").Uses, Find("Right").Uses));
        Assert.Equal(Direction2D.Left, Player.Get<DirectionDataContainer>()!.CurrentDirection);
        // The first click hits a thing out of reach, the second an empty place; neither may change
        // a counter.
        ClickAt(5, 0);
        ClickAt(0, 1.5f);
        Assert.Equal((1, 1, 0), (Find("Left").Uses, Find("Right").Uses, Find("Far").Uses));

        Seconds(0.4);
        var mark = Find("Left").Object.Child("Mark")!;
        Assert.Equal((new Vector2(0, 1.25f), Color.Red), (mark.Transform.LocalPosition, mark.Get<SpriteRenderer>()!.Color));
        // This is Left's position plus the mark's offset of 1.25. Left's own box ends at a height
        // of 0.25, so the click can only count through the mark.
        ClickAt(-1.5f, 1.25f);
        Assert.Equal(2, Find("Left").Uses);
    }

    [Fact]
    public void Who_may_not_interact_waits_two_frames_after_being_allowed_again()
    {
        Open(Thing("Right", 1.5, 0));
        Player.Enable(false);
        Frames(4);
        Tap(Key.E);
        Assert.Equal(0, Find("Right").Uses);
        Assert.Null(Player.Get<CurrentInteractionTargetIndicatorView>()!.Interactable);

        Player.Enable(true);
        // A key pressed right after the player is allowed again is still ignored; the same key
        // counts once two more frames have run.
        Tap(Key.E);
        Assert.Equal(0, Find("Right").Uses);
        Frames(2);
        Tap(Key.E);
        Assert.Equal(1, Find("Right").Uses);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_interaction_can_be_stopped_until_it_is_over(bool hasValue)
    {
        Open(Thing("Right", 1.5, 0));
        Player.Interact();
        Player.StopCurrentInteraction();
        Assert.Equal(1, Find("Right").Cancellations);
        // Either signal alone has to end the interaction, so the second stop finds nothing to
        // cancel and the count stays at 1.
        if (hasValue)
            Find("Right").Over.OnNext(Unit.Default);
        else
            Find("Right").Over.OnCompleted();
        Player.StopCurrentInteraction();
        Assert.Equal(1, Find("Right").Cancellations);
    }

    [Fact]
    public void Some_places_begin_by_themselves()
    {
        // The Lamp sits on Gate, while the trigger collider and AutoInteractor sit on its child
        // Ground. The innermost child passes the automatic start on to ObjectEnabler, which
        // activates Light.
        var scene = Open("""
            {
              "name": "Gate", "at": [8, 0], "Lamp": {},
              "children": [{
                "name": "Ground", "BoxCollider": { "isTrigger": true }, "AutoInteractor": {},
                "children": [{ "OnAutoInteractionTrigger": {}, "ObjectEnabler": { "gameObject": "#Light" } }]
              }]
            },
            { "name": "Light", "active": false }
            """);
        // From x = 6 the reach of 2 extends exactly to the gate's centre at 8.
        Player.Transform.Position = new Vector2(6, 0);
        Frames(2);
        Assert.Equal(1, Find("Gate").Uses);
        Assert.True(scene.Roots.Single(root => root.Name == "Light").ActiveSelf);
        // A thing that begins by itself is no candidate for the key, so the later tap leaves Uses
        // at 1.
        Assert.False(Player.IsPartOfTargetCandidate(Find("Gate")));

        Player.Transform.Position = new Vector2(0, 0);
        Frames(2);
        Tap(Key.E);
        Assert.Equal(("", 1), (Target, Find("Gate").Uses));
    }
}
