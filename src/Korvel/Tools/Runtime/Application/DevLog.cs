using System.Diagnostics;

namespace Tools;

/// <summary>Logging for development builds. Other builds omit the calls, including the evaluation of their arguments.</summary>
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

    /// <summary>Does nothing, because the engine has already logged the exception.</summary>
    [Conditional(DevelopmentBuild)]
    public static void LogError(Exception exception) { }
}
