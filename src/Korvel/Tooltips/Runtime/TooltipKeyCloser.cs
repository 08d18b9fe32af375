using UIFlow;

namespace Tooltips;

/// <summary>Closes its tooltip when the player presses a key or gamepad button, which may turn the page.</summary>
public sealed class TooltipKeyCloser : Component
{
    /// <summary>The action that steps through the links inside the tooltip, and so doesn't close it.</summary>
    [Authored] private InputAction? _explainAction;

    private static bool IsGamepadPressed => Input.Gamepad is { } gamepad && (gamepad.South.PressedThisFrame || gamepad.East.PressedThisFrame);

    protected override void OnLateUpdate()
    {
        if ((Input.Typed.Length > 0 || IsGamepadPressed) && _explainAction is not { PerformedThisFrame: true })
            this.GetAbove<UIScreenDisplayer>()!.Screen.Close();
    }
}
