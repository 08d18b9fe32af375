/*
 * Stores, for this device only, which touch controller to show; standalone builds default to none
 * and others to the joystick.
 */
using Tools;

namespace MobileController;

/// <summary>How the player walks on a touch screen.</summary>
public sealed class VirtualControllerOption : LazySingleton<VirtualControllerOption>
{
    /// <summary>
    /// These numbers are the option's values, so renumbering them changes what a stored choice
    /// means.
    /// </summary>
    public const int VirtualJoystick = 0;
    public const int VirtualCross = 1;
    public const int None = 2;

    public readonly IntOption ControllerMode = new("virtualControllerMode", GetDefaultControllerMode(), onlyForThisDevice: true);

    public static int GetDefaultControllerMode() => Utils.IsStandalone(runtime: true) ? None : VirtualJoystick;
}
