/*
 * Classifies input devices by runtime type and, for the virtual mouse, by its properties; a null
 * device gives false.
 */
using System.Diagnostics.CodeAnalysis;

namespace InputSystemTools;

public static class InputDeviceExtensions
{
    public static bool IsGamepad([NotNullWhen(true)] this InputDevice? device) => device is Gamepad;

    /// <summary>True for the mouse that a gamepad moves.</summary>
    public static bool IsVirtualMouse([NotNullWhen(true)] this InputDevice? device) =>
        device is Mouse { IsNative: false, DisplayName: nameof(VirtualMouse) };
}
