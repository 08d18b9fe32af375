/*
 * Reads the current resolution from Screen and formats resolutions as short text.
 */
namespace Tools;

public static class ScreenUtils
{
    public static Resolution GetCurrentScreenSizeResolution() => Screen.Resolution;

    /// <summary>Such as "1920x1080 60Hz".</summary>
    public static string ToSimpleString(this Resolution resolution) => $"{resolution.Width}x{resolution.Height} {resolution.RefreshRate}Hz";
}
