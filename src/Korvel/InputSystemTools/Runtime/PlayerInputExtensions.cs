/*
 * Tells whether the gamepad scheme is in use; false for a null player.
 */
using System.Diagnostics.CodeAnalysis;

namespace InputSystemTools;

public static class PlayerInputExtensions
{
    public static bool IsGamepadCurrentControl([NotNullWhen(true)] this PlayerInput? player) => player?.Scheme == ControlSchemes.Gamepad;
}
