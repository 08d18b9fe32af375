using Tools;

namespace InputSystemTools;

/// <summary>
/// What the player has at hand and does right now. Answers about "this frame" hold for code that runs during the frame.
/// </summary>
public static class InputUtils
{
    /// <summary>Seconds for which a gamepad that was put down still counts as the player's device.</summary>
    public const float GamepadMemory = 100;

    /// <summary>The one character that was typed in this frame; the null character for none or several.</summary>
    public static char TypedCharacter
    {
        get
        {
            var (character, count) = ('\0', 0);
            foreach (var stroke in Input.Typed)
                if (stroke.IsCharacter)
                    (character, count) = (stroke.Character, count + 1);

            return count == 1 ? character : '\0';
        }
    }

    /// <summary>The first device of the kind decides; those that the game made itself don't count.</summary>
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

    /// <summary>Gamepads of this family are shown as the common one.</summary>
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

    /// <summary>True while typed text belongs to a text field.</summary>
    public static bool IsInputFieldActive() => Focus.Selected?.Get<TextField>() != null;

    /// <summary>True while the keyboard that all screens share is open.</summary>
    public static bool IsOnScreenKeyboardActive() => OnScreenVirtualKeyboard.Instance is { Active: true };

    /// <summary>True while the player writes, so that letters are no commands.</summary>
    public static bool IsInputFieldOrOnScreenKeyboardActive() => IsOnScreenKeyboardActive() || IsInputFieldActive();

    /// <summary>True in the frame in which a key or gamepad button clicks the selected button; then it means nothing else.</summary>
    public static bool IsButtonSubmitted() =>
        Navigation.Submit.PressedThisFrame && Focus.Selected?.Get<Selectable>() is { IsInteractable: true } and not TextField;

    /// <summary>True when text is entered with the game's own keyboard, because the player has no other at hand or wants it so.</summary>
    public static bool RequireOnScreenKeyboard()
    {
        if (Utils.IsSteamDeck() || InputOptions.Instance.AlwaysUseVirtualKeyboard.Value || IsGamepadRecentlyUsed(GamepadMemory))
            return true;

        var hasOtherKeyboard = Utils.IsMobilePlateform(runtime: true) || IsKeyboardEnabled() || Utils.IsLinux(runtime: true);
        return !hasOtherKeyboard && IsGamepadEnabled();
    }

    /// <summary>Selects nothing if the object is the selected one.</summary>
    public static void UnSelect(SceneObject sceneObject) => Focus.Deselect(sceneObject);

    /// <summary>A finger came down or a button of a mouse was pressed in this frame.</summary>
    public static bool IsTouchDown() => Find<Touchscreen>(static screen => HasFinger(screen, TouchPhase.Began)) != null || GetMouseButtonDown();

    /// <summary>A finger was lifted or a button of a mouse let go in this frame. A touch that the system took away doesn't count.</summary>
    public static bool IsTouchUp() => Find<Touchscreen>(static screen => HasFinger(screen, TouchPhase.Ended)) != null || GetMouseButtonUp();

    public static bool GetMouseButtonDown() =>
        Find<Mouse>(static mouse => mouse.Primary.PressedThisFrame || mouse.Secondary.PressedThisFrame) != null;

    public static bool GetMouseButtonUp() =>
        Find<Mouse>(static mouse => mouse.Primary.ReleasedThisFrame || mouse.Secondary.ReleasedThisFrame) != null;

    public static bool IsPointerOverUIGameObject() => Pointer.IsOverInterface;

    /// <summary>Where the player points on the interface, in pixels of the window from its lower left.</summary>
    public static Vector2 GetMouseUIPosition()
    {
        var isReal = IsNativeMouseEnabled() || Find<Touchscreen>(static screen => IsTouched(screen)) != null;
        var virtualMouse = isReal ? null : Find<Mouse>(static mouse => mouse.IsEnabled && mouse.IsVirtualMouse());
        return virtualMouse?.Position.Value ?? Pointer.Position;
    }

    /// <summary>True in the frame in which the player goes back; phones have a key for it.</summary>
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
