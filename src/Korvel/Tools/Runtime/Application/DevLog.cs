using System.Diagnostics;

namespace Tools;

/// <summary>Messages for developers. Other builds leave out the calls with everything that stands in their brackets.</summary>
public static class DevLog
{
    private const string DevelopmentBuild = "DEV";

    [Conditional(DevelopmentBuild)]
    public static void Log(string message) => Engine2D.Log.Info(message);

    [Conditional(DevelopmentBuild)]
    public static void Log(string message, Color colour) =>
        Engine2D.Log.Info($"<color=#{colour.R:X2}{colour.G:X2}{colour.B:X2}>{message}</color>");

    [Conditional(DevelopmentBuild)]
    public static void LogWarning(string message) => Engine2D.Log.Warning(message);

    [Conditional(DevelopmentBuild)]
    public static void LogError(string message) => Engine2D.Log.Error(message);

    /// <summary>Writes nothing, because the engine has written the exception already.</summary>
    [Conditional(DevelopmentBuild)]
    public static void LogError(Exception exception) { }
}
