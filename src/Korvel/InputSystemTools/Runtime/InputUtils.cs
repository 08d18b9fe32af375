namespace InputSystemTools;

/// <summary>Answers what the player has at hand and is doing with it right now.</summary>
public static class InputUtils
{
    /// <summary>The first device of the kind that is no invention of the game decides.</summary>
    public static bool IsNativeDeviceEnabled<T>() where T : InputDevice
    {
        foreach (var device in Input.Devices)
            if (device is T { IsNative: true })
                return device.IsEnabled;

        return false;
    }

    public static bool IsNativeControllerEnabled(NativeControllers controller) => controller switch
    {
        NativeControllers.Keyboard => IsNativeDeviceEnabled<Keyboard>(),
        NativeControllers.Gamepad => IsNativeDeviceEnabled<Gamepad>(),
        NativeControllers.Touch => IsNativeDeviceEnabled<Touchscreen>(),
        NativeControllers.Mouse => IsNativeDeviceEnabled<Mouse>(),
        _ => false,
    };

    /// <summary>True while keys belong to a text field.</summary>
    public static bool IsInputFieldActive() => Focus.Selected is { ActiveInHierarchy: true } selected && selected.Get<TextField>() != null;

    /// <summary>True while the player writes, so that letters are no commands.</summary>
    public static bool IsInputFieldOrOnScreenKeyboardActive() => IsInputFieldActive();
}
