using Tools;

namespace InputSystemTools;

/// <summary>Queries about the player's devices and current input. Results about "this frame" are valid for code that runs during the frame.</summary>
public static class InputUtils
{
    /// <summary>Seconds after its last use for which a gamepad still counts as the player's device.</summary>
    public const float GamepadMemory = 100;

    /// <summary>The one character that was typed in this frame; the null character for none or several.</summary>
    public static char TypedCharacter
    {
        get
        {
            var (character, count) = ('\0', 0);
            foreach (var stroke in Input.Typed)
                if (stroke.IsCharacter && (stroke.IsText || !Input.Keyboard[stroke.Key].IsUsedUp))
                    (character, count) = (stroke.Character, count + 1);

            return count == 1 ? character : '\0';
        }
    }

    /// <summary>Checks the first device of the type, ignoring virtual devices.</summary>
    public static bool IsNativeDeviceEnabled<T>() where T : InputDevice => FindNative<T>() is { IsEnabled: true };

    public static void EnableNativeDevice<T>(bool enable) where T : InputDevice
    {
        if (FindNative<T>() is { } device)
            device.IsEnabled = enable;
    }

    public static bool IsGamepadEnabled() => IsNativeDeviceEnabled<Gamepad>();

    public static bool IsKeyboardEnabled() => IsNativeDeviceEnabled<Keyboard>();

    public static bool IsNativeMouseEnabled() => IsNativeDeviceEnabled<Mouse>();

    public static bool IsXboxGamepadEnabled() =>
        Find<Gamepad>(static gamepad => gamepad is { IsNative: true, Family: GamepadFamily.Xbox }) is { IsEnabled: true };

    public static bool IsPlaystationGamepadEnabled() =>
        Find<Gamepad>(static gamepad => gamepad is { IsNative: true, Family: GamepadFamily.DualShock }) is { IsEnabled: true };

    /// <summary>Always false: these gamepads are shown as generic ones.</summary>
    public static bool IsSwitchGamepadEnabled() => false;

    public static void EnableNativeMouse(bool enable) => EnableNativeDevice<Mouse>(enable);

    public static bool IsNativeControllerEnabled(NativeControllers controller) => controller switch
    {
        NativeControllers.Keyboard => IsNativeDeviceEnabled<Keyboard>(),
        NativeControllers.Gamepad => IsNativeDeviceEnabled<Gamepad>(),
        NativeControllers.Touch => IsNativeDeviceEnabled<Touchscreen>(),
        NativeControllers.Mouse => IsNativeDeviceEnabled<Mouse>(),
        _ => false,
    };

    public static bool HasVirtualMouse() => Find<Mouse>(static mouse => mouse.IsVirtualMouse()) is { IsEnabled: true };

    public static bool HasDevice(InputDevice device) => Input.Devices.Contains(device);

    public static bool IsGamepadRecentlyUsed(float seconds) => Input.Gamepad is { } gamepad && WasUsed(gamepad, seconds);

    public static bool IsKeyboardRecentlyUsed(float seconds) => HasDevice(Input.Keyboard) && WasUsed(Input.Keyboard, seconds);

    /// <summary>True while a text field has the focus.</summary>
    public static bool IsInputFieldActive() => Focus.Selected?.Get<TextField>() != null;

    /// <summary>True while the shared <see cref="OnScreenVirtualKeyboard"/> is open.</summary>
    public static bool IsOnScreenKeyboardActive() => OnScreenVirtualKeyboard.Instance is { Active: true };

    /// <summary>True while the player is entering text, so that letter keys must not act as shortcuts.</summary>
    public static bool IsInputFieldOrOnScreenKeyboardActive() => IsOnScreenKeyboardActive() || IsInputFieldActive();

    /// <summary>
    /// True if text must be entered with the on-screen keyboard, because the player has no physical one in use or has set the
    /// option.
    /// </summary>
    public static bool RequireOnScreenKeyboard()
    {
        if (Utils.IsSteamDeck() || InputOptions.Instance.AlwaysUseVirtualKeyboard.Value || IsGamepadRecentlyUsed(GamepadMemory))
            return true;

        var hasOtherKeyboard = Utils.IsMobilePlateform(runtime: true) || IsKeyboardEnabled() || Utils.IsLinux(runtime: true);
        return !hasOtherKeyboard && IsGamepadEnabled();
    }

    /// <summary>Clears the focus if this object has it.</summary>
    public static void UnSelect(SceneObject sceneObject) => Focus.Deselect(sceneObject);

    /// <summary>True if a touch began or a mouse button was pressed in this frame.</summary>
    public static bool IsTouchDown() => Find<Touchscreen>(static screen => !screen.Primary.IsUsedUp && HasFinger(screen, TouchPhase.Began)) != null || GetMouseButtonDown();

    /// <summary>True if a touch ended or a mouse button was released in this frame. Cancelled touches don't count.</summary>
    public static bool IsTouchUp() => Find<Touchscreen>(static screen => HasFinger(screen, TouchPhase.Ended)) != null || GetMouseButtonUp();

    public static bool GetMouseButtonDown() =>
        Find<Mouse>(static mouse => mouse.Primary.PressedThisFrame || mouse.Secondary.PressedThisFrame) != null;

    public static bool GetMouseButtonUp() =>
        Find<Mouse>(static mouse => mouse.Primary.ReleasedThisFrame || mouse.Secondary.ReleasedThisFrame) != null;

    public static bool IsPointerOverUIGameObject() => Pointer.IsOverInterface;

    /// <summary>The pointer position, in window pixels from the lower left.</summary>
    public static Vector2 GetMouseUIPosition()
    {
        var isReal = IsNativeMouseEnabled() || Find<Touchscreen>(static screen => IsTouched(screen)) != null;
        var virtualMouse = isReal ? null : Find<Mouse>(static mouse => mouse.IsEnabled && mouse.IsVirtualMouse());
        return virtualMouse?.Position.Value ?? Pointer.Position;
    }

    /// <summary>True in the frame in which the back action, or a phone's back key, is pressed.</summary>
    public static bool IsBackActionPressed(InputAction action) =>
        Utils.IsAndroid(runtime: true) && Input.Keyboard[Key.Escape].PressedThisFrame || action.PerformedThisFrame;

    private static bool WasUsed(InputDevice device, float seconds) => Time.Unscaled - device.LastUsed <= seconds;

    private static T? FindNative<T>() where T : InputDevice => Find<T>(static device => device.IsNative);

    private static T? Find<T>(Predicate<T> fits) where T : InputDevice
    {
        foreach (var device in Input.Devices)
            if (device is T found && fits(found))
                return found;

        return null;
    }

    private static bool IsTouched(Touchscreen screen)
    {
        foreach (var finger in screen.Fingers)
            if (finger.Phase != TouchPhase.None)
                return true;

        return false;
    }

    private static bool HasFinger(Touchscreen screen, TouchPhase phase)
    {
        foreach (var finger in screen.Fingers)
            if (finger.Phase == phase)
                return true;

        return false;
    }
}
