/*
 * Checks what may move the player and how fast, in a small scene that the constructor writes as
 * asset files and then opens. The tests set an input (keys, the joystick variable, a tap, an
 * interaction), let time pass for it to be taken up and measure the walk with Way, which itself
 * lets half a second go by. A free walk at four units a second gives 2, so 0 means standing and a
 * minus sign means left. Test and controller meet in the assets "Joystick", "Current" and "Stack".
 */
using InputSystemTools;
using RPG2D;
using Tests.EngineTests.Content;
using Tests.RPG2DTests;
using Tools;
using Tools2D;
using UIFlow;

namespace Tests.PlayerTests;

/// <summary>The player walks four units a second. A lamp stands five units to the right.</summary>
public sealed class SteeringThePlayer : ContentTest
{
    public SteeringThePlayer()
    {
        Write("Stack.json", """{ "type": "UIScreenStack" }""");
        Write("Layer.json", """{ "type": "UIScreenLayer" }""");
        Write("Menu.json", """{ "type": "UIScreen", "layer": "Layer", "stack": "Stack" }""");
        Write("Walking.json", """{ "type": "InputType" }""");
        Write("Typing.json", """{ "type": "InputType" }""");
        Write("Current.json", """{ "type": "ReactiveInputTypeVariable" }""");
        Write("Joystick.json", """{ "type": "Vector2ReactiveVariable" }""");
        Write("Move.json", """{ "type": "InputAction", "kind": "direction", "bindings": ["Keyboard/w,a,s,d"] }""");
        // The scene is opened after the files are written, because the controller in it refers to
        // them by name.
        OpenScene("""
            { "name": "Camera", "Camera": {} },
            {
              "name": "Player", "tag": "Player", "Body": {}, "BoxCollider": { "size": [0.5, 0.5] }, "DirectionDataContainer": {},
              "WalkManager": { "defaultSpeed": 4 }, "ClickToMoveController": {}, "Interactor": {},
              "PlayerMovementController": {
                "walkManager": "#", "direction": "Joystick", "stack": "Stack", "defaultInput": "Walking", "currentInput": "Current", "moveAction": "Move"
              }
            },
            { "name": "Lamp", "at": [0, 5], "Lamp": {} },
            { "name": "Trap", "PlayerMovementDisabler": { "durationSec": 0.6 } }
            """);
        // The controller walks only under its defaultInput; with "Typing" in this variable the
        // player would stand still.
        InputType = "Walking";
        Frames(2);
    }

    private static PlayerMovementController Player => Scenes.FindAll<PlayerMovementController>().Single();

    private static string InputType
    {
        set => Assets.Load<ReactiveInputTypeVariable>("Current").SetValue(Assets.Load<InputType>(value));
    }

    /// <summary>The distance that the player moves to the right in half a second.</summary>
    private static float Way()
    {
        var before = Player.Transform.Position.X;
        Seconds(0.5);
        // Rounding to a tenth lets a walk of 1.98 count as 2, so the tests can compare whole
        // numbers exactly.
        return MathF.Round(Player.Transform.Position.X - before, 1);
    }

    [Fact]
    public void Keys_come_before_the_joystick_which_can_be_pushed_half()
    {
        var joystick = Assets.Load<Vector2ReactiveVariable>("Joystick");
        // Half a push walks at half speed: 0.5 times 4 units a second for 0.5 seconds is 1.
        joystick.SetValue(new Vector2(0.5f, 0));
        Frames(2);
        Assert.Equal(1, Way());
        // The joystick still points right here, so -2 shows that the key wins and walks at full
        // speed.
        Hold(Key.A);
        Frames(2);
        Assert.Equal(-2, Way());
        Release(Key.A);
        joystick.SetValue(Vector2.Zero);
        Frames(2);
        Assert.Equal((0, false), (Way(), Player.Get<DirectionDataContainer>()!.IsMoving.Value));
    }

    [Fact]
    public void Nobody_walks_while_something_else_has_the_players_attention()
    {
        // The key stays down until the test ends, so walking resumes because the obstacle is gone
        // and not through a new press.
        Hold(Key.D);
        Frames(2);
        Assets.Load<UIScreen>("Menu").Open();
        Frames(2);
        Assert.Equal((0, false), (Way(), Player.Get<DirectionDataContainer>()!.IsMoving.Value));
        Assets.Load<UIScreen>("Menu").Close();
        Frames(2);
        Assert.Equal(2, Way());

        InputType = "Typing";
        Frames(2);
        Assert.Equal(0, Way());
        InputType = "Walking";
        // The trap holds for 0.6 seconds. The three frames and the half second of Way must fit
        // into that, and the ten frames afterwards must reach past its end.
        Scenes.FindAll<PlayerMovementDisabler>().Single().Trigger();
        Frames(3);
        Assert.Equal(0, Way());
        Frames(10);
        Assert.Equal(2, Way());
    }

    [Fact]
    public void Who_turns_to_something_stands_for_a_second()
    {
        Hold(Key.D);
        Seconds(0.2);
        Player.Get<Interactor>()!.Interact(Scenes.FindAll<Lamp>().Single());
        // The lamp is at (0, 5) and the player at most about 0.8 to the right of the start, so the
        // turn is upwards although D points right.
        Assert.Equal(Direction2D.Up, Player.Get<DirectionDataContainer>()!.CurrentDirection);
        Assert.Equal((0, 0), (Way(), Way()));
        Frames(3);
        Assert.Equal(2, Way());
    }

    [Fact]
    public void Steering_ends_a_walk_that_began_with_a_tap()
    {
        WalkOptions.Instance.ClickToMoveEnabled.Value = true;
        var (tapped, results) = (Player.Get<ClickToMoveController>()!, new List<bool>());
        tapped.WalkCompleted.Subscribe(results.Add);
        var point = Camera.Main!.ToScreen(new Vector2(-6, 0));
        MovePointer(point.X, point.Y);
        Tap(Input.Mouse.Primary);
        // The walk to x = -6 takes 1.5 seconds, so after half a second it is still under way.
        Assert.Equal(-2, Way());
        Assert.True(tapped.IsMoving);

        Hold(Key.D);
        Frames(2);
        Assert.Equal((false, 2), (tapped.IsMoving, Way()));
        // The walk that was broken off reports exactly once, with false.
        Assert.Equal([false], results);
    }
}
