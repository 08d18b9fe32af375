namespace Tools;

public sealed class DisplayOptions : LazySingleton<DisplayOptions>
{
    public readonly FloatOption Brightness = new("brightness", 1, onlyForThisDevice: true);
    public readonly BoolOption WindowedMode = new("windowedMode", false);

    /// <summary>Pictures in a second.</summary>
    public readonly IntOption FPS = new("fpsOption", Utils.IsMobilePlateform(true) ? 60 : 90, onlyForThisDevice: true);

    /// <summary>The place in <see cref="Screen.Resolutions"/>; -1 for a size that the display does not list.</summary>
    public readonly IntOption Resolution = new("resolution", CurrentResolution(), onlyForThisDevice: true);

    private static int CurrentResolution() => Screen.Resolutions.ToList().IndexOf(Screen.Resolution);
}
