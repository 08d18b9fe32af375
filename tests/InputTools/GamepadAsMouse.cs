/*
 * Checks the mouse pointer that a gamepad moves: the right stick steers it, the right trigger
 * clicks, and with the left trigger held the stick scrolls instead. The tests start the game, push
 * the controls and then read the cursor, the virtual device and the pointer events. The last test
 * covers the pause that follows when a gamepad is unplugged.
 */
using InputTools;
using Tests.GameFlowTests;
using Tools;

namespace Tests.InputToolsTests;

public sealed class GamepadAsMouse : TitleTest
{
    private static VirtualMouse Mouse => Scenes.Find<VirtualMouse>()!;

    [Fact]
    public void The_right_stick_brings_the_cursor_and_the_trigger_clicks_until_the_stick_has_rested()
    {
        var gamepad = PlugInGamepad();
        StartGame();
        Assert.Equal((false, false), (Cursor.IsVisible, Mouse.Device.IsEnabled));

        // The centre of the button is converted from its own coordinates to those of the world
        // before the stick steers there.
        var options = Widget("Options").Rect;
        PointWithGamepad(gamepad, options.ToWorld(options.Area.Center));
        Tap(gamepad.RightTrigger);
        Seconds(1);
        Assert.Equal(("Options", true), (OpenScreens, Cursor.IsVisible));

        // Ten seconds of rest hide the cursor and disable the device; a move of the real mouse
        // shows the cursor again.
        Seconds(10);
        Assert.Equal((false, false), (Cursor.IsVisible, Mouse.Device.IsEnabled));
        MovePointer(5, 5);
        Assert.True(Cursor.IsVisible);
    }

    [Fact]
    public void A_trigger_that_is_held_while_the_stick_rests_is_released()
    {
        var gamepad = PlugInGamepad();
        StartGame();
        var options = Widget("Options").Rect;
        PointWithGamepad(gamepad, options.ToWorld(options.Area.Center));
        Hold(gamepad.RightTrigger);
        Frames(2);
        Assert.NotNull(PointerEvents.Pressed);

        // The trigger is never let go, so the press has to end along with the virtual device.
        Seconds(11);
        Assert.Equal((false, null), (Mouse.Device.IsEnabled, PointerEvents.Pressed));
    }

    [Fact]
    public void With_the_left_trigger_held_the_stick_scrolls()
    {
        var gamepad = PlugInGamepad();
        StartGame();
        Hold(gamepad.LeftTrigger);
        Push(gamepad.RightStick, 0, -1);
        Frames(3);

        Assert.True(Pointer.Scroll.Y < 0);
        // The stick scrolled only: the cursor still stands in the middle of the screen.
        Assert.Equal(new Vector2(Screen.Width, Screen.Height) / 2, Mouse.Position);
    }

    [Fact]
    public void Size_and_speed_follow_the_options()
    {
        StartGame();
        var (width, speed) = (Cursor.Picture!.Width, Mouse.CursorSpeed);

        VirtualMouseOptions.Instance.CursorScaleSize.Value = 2;
        VirtualMouseOptions.Instance.CursorSpeedMultiplier.Value = 1.5f;
        Seconds(1.1);

        Assert.Equal((2 * width, 1.5f * speed), (Cursor.Picture.Width, Mouse.CursorSpeed));
    }

    [Fact]
    public void Every_unplugging_pauses_until_a_key_a_click_or_the_gamepad_is_back()
    {
        StartGame();
        // X comes twice, so the same way back must work for a second unplugging too.
        Action[] waysBack = [() => Tap(Key.X), () => Tap(Key.X), () => Click(20, 20), () => PlugInGamepad()];
        foreach (var resume in waysBack)
        {
            // The gamepad is unplugged as soon as it is plugged in, which starts a new pause in
            // each round.
            Input.Disconnect(PlugInGamepad());
            Seconds(1);
            Assert.True(GamePauseManager.Instance.IsPaused.Value);
            Assert.Contains(Scenes.FindAll<Label>(), static label => label.Text == "Paused");

            resume();
            Assert.False(GamePauseManager.Instance.IsPaused.Value);
            Assert.DoesNotContain(Scenes.FindAll<Label>(), static label => label.Text == "Paused");
        }
    }
}
