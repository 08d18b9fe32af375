/*
 * Creates the accessibility settings when Instance is first read; each registers itself then, and
 * none is device-only, so all belong to the save slot.
 */
namespace Tools;

public sealed class AccessibilityOptions : LazySingleton<AccessibilityOptions>
{
    public readonly BoolOption LeftHandedMode = new("leftHanded", false);

    /// <summary>True to disable screen shaking.</summary>
    public readonly BoolOption ScreenShakeDisabled = new("screenShake", false);

    public readonly BoolOption HearingImpairedMode = new("hearingImpaired", false);
    public readonly BoolOption PauseOnUnFocus = new("pauseOnUnFocus", true);
}
