namespace Tools;

/// <summary>
/// Checks of the build and the platform. With "runtime" set, a platform check looks at the running system; otherwise it answers
/// for the build's target platform, which is Android.
/// </summary>
public static partial class Utils
{
    /// <summary>Whether the build defines DEV.</summary>
    public static bool IsDev() =>
#if DEV
        true;
#else
        false;
#endif

    public static bool IsProd() => true;

    public static bool IsBeta() => false;

    public static bool IsSteamBuild() => false;

    public static bool IsItchioBuild() => false;

    public static bool IsCloudSaveImplemented() => true;

    public static bool IsSteamDeck() => false;

    public static bool IsAndroid(bool runtime) => !runtime || App.Platform == Platform.Android;

    public static bool IsIOS(bool runtime) => runtime && App.Platform == Platform.Ios;

    public static bool IsWebGL(bool runtime) => runtime && App.Platform == Platform.Browser;

    public static bool IsWindows(bool runtime) => runtime && App.Platform == Platform.Windows;

    public static bool IsMac(bool runtime) => runtime && App.Platform == Platform.Mac;

    public static bool IsLinux(bool runtime) => runtime && App.Platform == Platform.Linux;

    public static bool IsMobilePlateform(bool runtime) => IsAndroid(runtime) || IsIOS(runtime);

    public static bool IsStandalone(bool runtime) => IsWindows(runtime) || IsMac(runtime) || IsLinux(runtime);

    /// <summary>Always false: the game has no editor.</summary>
    public static bool IsEditor(bool runtime) => false;
}
