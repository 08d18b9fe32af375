namespace Tools;

public sealed class DisplayOptions : LazySingleton<DisplayOptions>
{
    public readonly FloatOption Brightness = new("brightness", 1, onlyForThisDevice: true);
    public readonly BoolOption WindowedMode = new("windowedMode", false);

    /// <summary>Frames per second.</summary>
    public readonly IntOption FPS = new("fpsOption", Utils.IsMobilePlateform(true) ? 60 : 90, onlyForThisDevice: true);

    private IntOption? _resolution;

    /// <summary>
    /// The index in <see cref="Screen.Resolutions"/>; -1 for a size that the display doesn't list. Created on first access with
    /// the current size as its default, because other options are needed before there is a screen.
    /// </summary>
    public IntOption Resolution => _resolution ??= new IntOption("resolution", CurrentResolution(), onlyForThisDevice: true);

    private static int CurrentResolution() => Screen.Resolutions.ToList().IndexOf(Screen.Resolution);
}
