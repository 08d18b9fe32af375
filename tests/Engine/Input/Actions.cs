/*
 * Tests input actions from their JSON content to what the game hears of them. The constructor
 * writes three actions and an asset that groups them into maps, loads them and enables the whole
 * asset. Tests then work simulated devices and read an action's state, or the events gathered in
 * _told. The later tests open a scene with a PlayerInput, which has its own copies of the actions.
 */
using Tests.EngineTests.Content;

namespace Tests.EngineTests;

public sealed class Actions : ContentTest
{
    private readonly InputAction _walk, _interact, _back;
    private readonly InputActionAsset _all;
    private readonly List<string> _told = [];

    public Actions()
    {
        Write("Input/Walk.json", """{ "type": "InputAction", "_kind": "Direction", "_bindings": ["Keyboard/w,a,s,d", "Keyboard/up,left,down,right", "Gamepad/leftStick"] }""");
        Write("Input/Interact.json", """{ "type": "InputAction", "_bindings": ["Keyboard/e", "Keyboard/enter", "Gamepad/south"] }""");
        Write("Input/Back.json", """{ "type": "InputAction", "_bindings": ["Keyboard/escape", "Gamepad/east"] }""");
        Write("Input/All.json", """{ "type": "InputActionAsset", "_maps": { "World": ["Input/Walk", "Input/Interact"], "Menu": ["Input/Back"] } }""");
        // Loading an action by its own path gives the same object that the asset holds, so
        // enabling the asset enables the fields too.
        _all = Assets.Load<InputActionAsset>("Input/All");
        _walk = Assets.Load<InputAction>("Input/Walk");
        _interact = Assets.Load<InputAction>("Input/Interact");
        _back = Assets.Load<InputAction>("Input/Back");
        _all.Enable();
    }

    [Fact]
    public void A_button_starts_and_performs_when_pressed_and_is_cancelled_when_released()
    {
        Follow(_interact);

        Hold(Key.E);
        Assert.True(_interact is { IsPressed: true, PressedThisFrame: true, PerformedThisFrame: true });
        // The key stays down, but the "this frame" flags last for a single frame.
        Frames();
        Assert.True(_interact is { IsPressed: true, PressedThisFrame: false, PerformedThisFrame: false });
        Release(Key.E);
        Assert.True(_interact is { IsPressed: false, ReleasedThisFrame: true });

        // The cancelled entry ends in a space because its news names no control.
        Assert.Equal(["Started Keyboard/e", "Performed Keyboard/e", "Cancelled "], _told);
    }

    [Fact]
    public void A_direction_comes_from_keys_and_sticks_alike()
    {
        Hold(Key.W);
        Assert.Equal(new Vector2(0, 1), _walk.Value);
        Hold(Key.Right);
        // Up and right together give (1, 1), which is shortened to length 1, so each part is 1/√2
        // or 0.7071 and a diagonal is no faster.
        Assert.Equal(0.7071f, _walk.Value.X, 0.001f);
        Assert.Equal(0.7071f, _walk.Value.Y, 0.001f);
        Release(Key.W);
        Release(Key.Right);
        Assert.Equal(Vector2.Zero, _walk.Value);

        Push(PlugInGamepad().LeftStick, -0.6f, 0.2f);
        Assert.Equal(new Vector2(-0.6f, 0.2f), _walk.Value);
    }

    [Fact]
    public void The_press_that_makes_somebody_listen_is_not_heard_by_him()
    {
        var closed = 0;
        // The second subscription is made while the first press is being told. If that press
        // reached it, closed would be 1 after one tap.
        _back.Performed.Take(1).Subscribe(_ => _back.Performed.Subscribe(_ => closed++));

        Tap(Key.Escape);
        Assert.Equal(0, closed);
        Tap(Key.Escape);
        Assert.Equal(1, closed);
    }

    [Fact]
    public void An_action_enabled_while_its_key_is_down_waits_for_the_next_press()
    {
        _interact.Disable();
        // The key goes down while the action is disabled, so enabling it must not count as a
        // press. Only a release and a new press do.
        Hold(Key.E);
        _interact.Enable();
        Frames();
        Assert.False(_interact.IsPressed);

        Release(Key.E);
        Hold(Key.E);
        Assert.True(_interact.IsPressed);
        // Following begins after the press, so the one entry comes from Disable, which cancels an
        // action that is still held.
        Follow(_interact);
        _interact.Disable();
        Assert.Equal(["Cancelled "], _told);
    }

    /// <summary>
    /// The south button of a DualShock is printed as Cross. No binding belongs to touch, so its
    /// text is empty.
    /// </summary>
    [Theory]
    [InlineData(InputScheme.KeyboardAndMouse, "E | Enter")]
    [InlineData(InputScheme.Gamepad, "Cross")]
    [InlineData(InputScheme.Touch, "")]
    public void Players_read_what_stands_on_their_device(string scheme, string expected)
    {
        PlugInGamepad(GamepadFamily.DualShock);

        Assert.Equal(expected, _interact.DisplayText(scheme));
        Assert.Equal("W/A/S/D", _walk.Bindings[0].DisplayText);
    }

    /// <summary>
    /// A misspelt control, a misspelt device and three keys where a direction needs four.
    /// </summary>
    [Theory]
    [InlineData("Keyboard/spcae", "did you mean \"space\"?")]
    [InlineData("Gamepat/south", "did you mean \"Gamepad\"?")]
    [InlineData("Keyboard/w,a,s", "four")]
    public void A_binding_to_nothing_is_an_error_in_the_content(string path, string message)
    {
        Write("Input/Wrong.json", $$"""{ "type": "InputAction", "_bindings": ["{{path}}"] }""");

        Assert.Contains(message, Assert.Throws<ContentException>(() => Assets.Load<InputAction>("Input/Wrong")).Message);
    }

    [Fact]
    public void A_changed_file_leaves_the_action_enabled()
    {
        Write("Input/Back.json", """{ "type": "InputAction", "_bindings": ["Keyboard/backspace"] }""");
        // A time one minute ahead marks the file as changed even if both writes fall within the
        // same tick of the file system's clock.
        File.SetLastWriteTimeUtc(PathOf("Input/Back.json"), DateTime.UtcNow.AddMinutes(1));
        Assert.Equal(1, Assets.ReloadChanged());

        // The reload fills the existing object, so _back answers to its new key without being
        // loaded or enabled again.
        Hold(Key.Backspace);
        Assert.True(_back.IsPressed);
    }

    [Fact]
    public void The_players_own_actions_are_heard_map_by_map_and_share_what_is_rebound()
    {
        // With the shared asset off, presses can reach only the player's copies.
        _all.Disable();
        var player = OpenPlayer();
        var (interact, back) = (player.Find(_interact)!, player.Actions[0]);
        // Find turns a shared action into the player's copy, and gives null while the action's map
        // is not the current one.
        Assert.Null(player.Find(_back));

        // The override is set on the shared action, yet the player's copy answers to X while the
        // shared one stays disabled.
        _interact.Bindings[0].Override = "Keyboard/x";
        Hold(Key.X);
        Assert.True(interact.IsPressed);
        Assert.False(_interact.IsPressed);

        // Changing the map ends the actions of the old one, even though X is still held.
        player.Map = "Menu";
        Assert.False(interact.IsPressed);
        Hold(Key.Escape);
        Assert.True(player.Find(_back)!.IsPressed);
        player.Object.SetActive(false);
        Assert.False(back.IsEnabled);
    }

    [Fact]
    public void The_scheme_follows_the_device_in_the_players_hands()
    {
        var player = OpenPlayer();
        player.ControlsChanged.Subscribe(changed => _told.Add(changed.Scheme));
        var gamepad = PlugInGamepad();
        Frames();
        // Plugging in a gamepad changes nothing until it is used.
        Assert.Equal(InputScheme.KeyboardAndMouse, player.Scheme);

        Tap(gamepad.South);
        Tap(gamepad.South);
        MovePointer(5, 5);
        Push(gamepad.LeftStick, 0.1f, 0);
        Push(gamepad.LeftStick, 0.9f, 0);
        Input.Disconnect(gamepad);
        Frames();

        // The first tap brings Gamepad and the second no news. Moving the pointer brings back
        // keyboard and mouse, a push of 0.1 is too slight to count, 0.9 counts, and unplugging
        // falls back to keyboard and mouse.
        Assert.Equal(
            [InputScheme.Gamepad, InputScheme.KeyboardAndMouse, InputScheme.Gamepad, InputScheme.KeyboardAndMouse],
            _told);
    }

    private PlayerInput OpenPlayer()
    {
        OpenScene("""{ "name": "Player", "PlayerInput": { "_actions": "Input/All" } }""");
        return Scenes.Find<PlayerInput>()!;
    }

    /// <summary>
    /// Merges the three phases into one stream, so _told keeps the order in which they came.
    /// </summary>
    private void Follow(InputAction action) =>
        Observable.Merge(action.Started, action.Performed, action.Cancelled).Subscribe(news => _told.Add($"{news.Phase} {news.Control}"));
}
