/*
 * Touches a cross pad and a joystick at chosen pixels and checks the direction they publish and
 * the signs they show. Open writes the two assets, subscribes to the direction and then builds the
 * screen, so _directions holds what was published since then. Its last entry is the current
 * direction. Both controls write to the same direction asset.
 */
using MobileController;
using Tests.EngineTests;
using Tools;

namespace Tests.MobileControllerTests;

/// <summary>A pad of 200 x 200 pixels at the left, and room for a joystick beside it.</summary>
public sealed class WalkingByTouch : InterfaceTest
{
    private readonly List<Vector2> _directions = [];

    [Theory]
    [InlineData(0.05, 0, 0, 0)]
    [InlineData(0.3, 0.3, 0, 0)]
    [InlineData(0.3, 0.2, 1, 0)]
    [InlineData(0.2, -0.3, 0, -1)]
    public void The_pad_means_the_arrow_that_is_touched(float right, float up, float x, float y)
    {
        var pad = Open().Child("Pad")!;
        // The pad's centre lies at (100, 100), and the shares are of its 200 pixels. 0.3 and 0.2
        // touch (160, 140), where right outweighs up and gives (1, 0). Equal shares name no arrow,
        // and 0.05 is too near the centre to count.
        PressPointer(100 + right * 200, 100 + up * 200);
        Assert.Equal((new Vector2(x, y), true), (_directions[^1], pad.Get<IVirtualController>()!.IsActive.Value));
        Assert.Equal((x > 0, y < 0), (pad.Child("Right")!.ActiveSelf, pad.Child("Down")!.ActiveSelf));
        // The pad is opaque while it is touched and half transparent when it is not.
        Assert.Equal(1, pad.Get<CanvasGroup>()!.Alpha);

        ReleasePointer();
        Assert.Equal(Vector2.Zero, _directions[^1]);
        Assert.Equal(0.5f, pad.Get<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void The_joystick_comes_to_the_thumb()
    {
        var area = Open().Child("Area")!;
        var (joystick, knob) = (area.Child("Joystick")!, area.Child("Joystick/Knob")!);
        var home = joystick.Rect.LocalPosition;
        // The area spans 400 to 800 pixels across and 0 to 600 up, so this touch falls inside it,
        // and the joystick moves under it.
        PressPointer(500, 300);
        Assert.Equal(new Vector2(500, 300), joystick.Rect.Position);

        MovePointer(499, 300);
        // One pixel to the left already gives the full direction, and the knob goes all the way to
        // -100 whatever the distance.
        Assert.Equal((new Vector2(-1, 0), new Vector2(-100, 0)), (_directions[^1], knob.Rect.AnchoredPosition));
        MovePointer(510, 310);
        // Measured from the first touch, the thumb is now at (10, 10), which favours neither axis
        // and gives zero. The next position, (10, 20), is more up than right and gives (0, 1).
        Assert.Equal(Vector2.Zero, _directions[^1]);
        MovePointer(510, 320);
        Assert.Equal(new Vector2(0, 1), _directions[^1]);

        ReleasePointer();
        Assert.Equal((Vector2.Zero, home), (_directions[^1], joystick.Rect.LocalPosition));

        var count = _directions.Count;
        area.SetActive(false);
        // Switching the area off publishes a direction once more, even though no finger is down.
        Assert.Equal(count + 1, _directions.Count);
    }

    [Fact]
    public void A_gamepad_moves_the_signs_too()
    {
        var pad = Open().Child("Pad")!;
        Assets.Load<InputAction>("Move").Enable();
        // A stick pushed diagonally lights two signs at once, while a touch on the pad gives one
        // arrow or none. The action is enabled first, since a disabled one reports no movement.
        Push(PlugInGamepad().LeftStick, 0.8f, -0.8f);
        Assert.Equal((true, true), (pad.Child("Right")!.ActiveSelf, pad.Child("Down")!.ActiveSelf));
    }

    [Fact]
    public void Only_phones_begin_with_a_joystick()
    {
        Assert.Equal(VirtualControllerOption.None, VirtualControllerOption.GetDefaultControllerMode());
        // The first check ran on the platform the tests begin with, so the platform is changed
        // just for the second.
        App.Platform = Platform.Android;
        Assert.Equal(VirtualControllerOption.VirtualJoystick, VirtualControllerOption.GetDefaultControllerMode());
    }

    private SceneObject Open()
    {
        // The assets have to exist before they are loaded here and before the screen's components
        // refer to them by name.
        Write("Direction.json", """{ "type": "Vector2ReactiveVariable" }""");
        Write("Move.json", """{ "type": "InputAction", "kind": "direction", "bindings": ["Gamepad/leftStick"] }""");
        Assets.Load<Vector2ReactiveVariable>("Direction").Property.Subscribe(_directions.Add);
        return OpenScreen("""
            {
              "name": "Pad", "rect": { "anchor": "bottomLeft", "size": [200, 200] }, "Image": {}, "CanvasGroup": {},
              "CrossVirtualController": { "direction": "Direction", "touchContainer": "#Pad" }, "VirtualControllerView": {},
              "CrossControllerDirectionFeedbackView": {
                "movementDirection": "Direction", "moveAction": "Move", "left": "#Left", "right": "#Right", "up": "#Up", "down": "#Down"
              },
              "children": [{ "name": "Left", "rect": {} }, { "name": "Right", "rect": {} }, { "name": "Up", "rect": {} }, { "name": "Down", "rect": {} }]
            },
            {
              "name": "Area", "rect": { "anchor": "bottomLeft", "at": [400, 0], "size": [400, 600] }, "Image": {},
              "JoystickVirtualController": { "direction": "Direction", "joystick": "#Joystick" },
              "children": [
                {
                  "name": "Joystick", "rect": { "size": [100, 100] },
                  "children": [{ "name": "Knob", "rect": { "size": [40, 40] }, "JoystickView": { "direction": "Direction", "moveAction": "Move" } }]
                }
              ]
            }
            """);
    }
}
