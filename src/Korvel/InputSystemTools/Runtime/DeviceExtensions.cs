using System.Diagnostics.CodeAnalysis;

namespace InputSystemTools;

public static class InputDeviceExtensions
{
    public static bool IsGamepad([NotNullWhen(true)] this InputDevice? device) => device is Gamepad;

    /// <summary>True for the mouse that a gamepad moves.</summary>
    public static bool IsVirtualMouse([NotNullWhen(true)] this InputDevice? device) =>
        device is Mouse { IsNative: false, DisplayName: nameof(VirtualMouse) };
}

public static class PlayerInputExtensions
{
    public static bool IsGamepadCurrentControl([NotNullWhen(true)] this PlayerInput? player) => player?.Scheme == ControlSchemes.Gamepad;
}

public static class RectTransformExtensions
{
    /// <summary>Moves a rectangle, anchored at the lower left of its canvas, to the pointer position.</summary>
    public static void SetAtMousePosition(this RectTransform rect, RectTransform canvasRect) =>
        rect.AnchoredPosition = InputUtils.GetMouseUIPosition() * canvasRect.Size / new Vector2(Screen.Width, Screen.Height);
}
