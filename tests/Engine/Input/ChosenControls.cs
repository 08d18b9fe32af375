/*
 * Tests how players choose their own controls and how the choices are kept. Listen starts a
 * rebinding and notes in _told each control offered, the binding taken and the end. A candidate is
 * taken only after a short wait, so tests let time pass before they look. The remaining tests
 * store overrides as text and load them again.
 */
using Tests.EngineTests.Content;

namespace Tests.EngineTests;

public sealed class ChosenControls : ContentTest
{
    private readonly InputAction _jump, _walk;
    private readonly InputActionAsset _all;
    private readonly List<string> _told = [];

    public ChosenControls()
    {
        Write("Jump.json", """{ "type": "InputAction", "_bindings": ["Keyboard/space", "Gamepad/south"] }""");
        Write("Walk.json", """{ "type": "InputAction", "_kind": "Direction", "_bindings": ["Gamepad/leftStick"] }""");
        Write("All.json", """{ "type": "InputActionAsset", "_maps": { "World": ["Jump", "Walk"] } }""");
        _all = Assets.Load<InputActionAsset>("All");
        _jump = Assets.Load<InputAction>("Jump");
        _walk = Assets.Load<InputAction>("Walk");
        _all.Enable();
    }

    [Fact]
    public void The_next_fitting_key_takes_the_place_of_the_old_one_and_does_nothing_else()
    {
        // The gamepad's button doesn't match "Keyboard" and isn't even offered. J is, and its
        // press must not set off the jump it is being bound to.
        Listen(_jump, InputScheme.KeyboardAndMouse, "Keyboard");
        Tap(PlugInGamepad().South);
        Tap(Key.J);
        Assert.False(_jump.IsPressed);
        Seconds(0.1);

        Assert.Equal(["Keyboard/j?", "Keyboard/j", "Success"], _told);
        // Only the binding of the chosen scheme is replaced.
        Assert.Equal("Gamepad/south", _jump.Bindings[1].Path);
        Hold(Key.Space);
        Assert.False(_jump.IsPressed);
        Hold(Key.J);
        Assert.True(_jump.IsPressed);
    }

    [Fact]
    public void A_stick_is_taken_where_it_is_pushed_most()
    {
        var gamepad = PlugInGamepad();
        Listen(_jump, InputScheme.Gamepad, "Gamepad");
        Push(gamepad.RightStick, 0.55f, 0.3f);
        // The first push is strongest to the right with 0.55, the second upwards with 0.8. The
        // strongest one within the wait decides, so a button action gets rightStick/up.
        Push(gamepad.RightStick, 0.6f, 0.8f);
        Seconds(0.1);
        Listen(_walk, InputScheme.Gamepad, "Gamepad");
        // Brings the stick to rest, so that the next push is a new one. A direction action takes
        // the whole stick instead of one side.
        Push(gamepad.RightStick, 0, 0);
        Push(gamepad.RightStick, 0, 1);
        Seconds(0.1);

        Assert.Equal("Gamepad/rightStick/up", _jump.Bindings[1].Path);
        Assert.Equal("Gamepad/rightStick", _walk.Bindings[0].Path);
    }

    [Fact]
    public void Another_control_can_follow_a_refused_one()
    {
        // A refused control is not stored and listening goes on, so K is offered too and no
        // "Success" follows.
        Listen(_jump, InputScheme.KeyboardAndMouse, "Keyboard", accepts: false);
        Tap(Key.J);
        Tap(Key.K);
        Seconds(0.1);

        Assert.Equal(["Keyboard/j?", "Keyboard/k?"], _told);
        Assert.Null(_jump.Bindings[0].Override);
    }

    [Fact]
    public void Nothing_to_rebind_ends_at_once()
    {
        // Walk has a gamepad binding only, so there is nothing to wait for under this scheme.
        Listen(_walk, InputScheme.KeyboardAndMouse, "Keyboard");

        Assert.Equal(["Success"], _told);
    }

    [Fact]
    public void Chosen_controls_are_kept_as_text()
    {
        Assert.Equal("", _all.SaveOverrides());
        _jump.Bindings[0].Override = "Keyboard/j";
        var saved = _all.SaveOverrides();

        _jump.Bindings[0].Override = "Keyboard/k";
        _jump.Bindings[1].Override = "Gamepad/north";
        // Loading replaces all overrides: K goes back to the saved J, and the gamepad's override,
        // which the text lacks, is dropped.
        _all.LoadOverrides(saved);
        Assert.Equal(["Keyboard/j", "Gamepad/south"], _jump.Bindings.Select(binding => binding.Path));

        _jump.RemoveOverrides();
        Assert.Equal("", _all.SaveOverrides());
    }

    /// <summary>
    /// Empty, null, hollow and malformed text, a control that doesn't exist and an action that the
    /// asset lacks must all be passed over without an exception.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[null, {}]")]
    [InlineData("not JSON")]
    [InlineData("""[{"Action":"Jump","Default":"Keyboard/space","Path":"Keyboard/nothing"}]""")]
    [InlineData("""[{"Action":"Fly","Default":"Keyboard/space","Path":"Keyboard/f"}]""")]
    public void Text_that_means_nothing_leaves_the_game_its_own_controls(string text)
    {
        // Set beforehand to show that unusable text still clears earlier overrides.
        _jump.Bindings[0].Override = "Keyboard/j";
        _all.LoadOverrides(text);

        Assert.Equal("Keyboard/space", _jump.Bindings[0].Path);
    }

    /// <summary>
    /// The question mark tells a control that is merely offered from the path of a binding that was
    /// taken.
    /// </summary>
    private void Listen(InputAction action, string scheme, string matchPath, bool accepts = true) =>
        Rebinding.Listen(action, scheme, matchPath, control =>
        {
            _told.Add($"{control}?");
            return accepts;
        }).Subscribe(binding => _told.Add(binding.Path), end => _told.Add(end.ToString()));
}
