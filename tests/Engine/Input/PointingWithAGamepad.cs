/*
 * Drives a VirtualMouse with a simulated gamepad: the right stick moves the pointer and the right
 * trigger clicks. The constructor plugs in the gamepad and writes both actions before it opens the
 * scene that refers to them, then puts the pointer at (100, 100).
 */
using Tests.EngineTests.Content;

namespace Tests.EngineTests;

public sealed class PointingWithAGamepad : ContentTest
{
    private readonly Gamepad _gamepad;
    private readonly VirtualMouse _mouse;

    public PointingWithAGamepad()
    {
        _gamepad = PlugInGamepad();
        Write("Move.json", """{ "type": "InputAction", "_kind": "Direction", "_bindings": ["Gamepad/rightStick"] }""");
        Write("Click.json", """{ "type": "InputAction", "_bindings": ["Gamepad/rightTrigger"] }""");
        OpenScene("""{ "name": "Mouse", "VirtualMouse": { "_move": "Move", "_primary": "Click", "_cursorSpeed": 600 } }""");
        _mouse = Scenes.Find<VirtualMouse>()!;
        _mouse.Position = new Vector2(100, 100);
        Frames();
    }

    [Fact]
    public void The_stick_moves_the_pointer_and_the_trigger_clicks_there()
    {
        Push(_gamepad.RightStick, 1, 0);
        // Half a second at 600 pixels a second adds 300 to the starting 100. The tolerance of 15
        // allows for one frame more or less.
        Seconds(0.5);
        Push(_gamepad.RightStick, 0, 0);
        Frames();
        Hold(_gamepad.RightTrigger);
        // Gives the click one more frame to get from the trigger through the virtual mouse to
        // Pointer.
        Frames();

        Assert.Equal(400, Pointer.Position.X, 15f);
        Assert.Equal(100, Pointer.Position.Y);
        Assert.True(Pointer.Primary.IsPressed);
        // The virtual mouse's own movement must not switch the scheme to keyboard and mouse.
        Assert.Equal(InputScheme.Gamepad, Input.Scheme.Value);
    }

    [Fact]
    public void The_pointer_stays_on_the_screen_and_a_disabled_one_stays_put()
    {
        Push(_gamepad.RightStick, 0, -1);
        // A full second downwards would end at -500, so the position is held at 0.
        Seconds(1);
        Assert.Equal(0, _mouse.Position.Y);

        _mouse.Device.IsEnabled = false;
        Push(_gamepad.RightStick, 0, 1);
        Seconds(1);
        Assert.Equal(0, _mouse.Position.Y);

        _mouse.Object.SetActive(false);
        Assert.DoesNotContain(_mouse.Device, Input.Devices);
    }
}
