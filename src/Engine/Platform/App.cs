using System.Reflection;

namespace Engine2D;

/// <summary>The running application: its identity, focus, pause state and shutdown.</summary>
public static class App
{
    private static Subject<bool> _focusChanged = new(), _pauseChanged = new();
    private static Subject<Unit> _quitting = new();
    private static bool _quitAsked, _isClosing;

    static App()
    {
        Engine.OnReset(Reset);
        Reset();
    }

    /// <summary>The name under which the system knows the game.</summary>
    public static string Name { get; set; } = "";

    public static string Version { get; set; } = "";

    /// <summary>The system that the game runs on.</summary>
    public static Platform Platform { get; set; }

    public static bool HasFocus { get; private set; }

    /// <summary>True while a phone keeps the game in the background.</summary>
    public static bool IsPaused { get; private set; }

    /// <summary>True once the scenes close; nothing new should be started then.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>
    /// True once the system wants the game to end, for example because the player logs out. Nobody answers a question then, and the system
    /// doesn't wait long.
    /// </summary>
    public static bool IsSessionEnding { get; private set; }

    /// <summary>True when the window got the focus, false when it lost it.</summary>
    public static Observable<bool> FocusChanged => _focusChanged;

    public static Observable<bool> PauseChanged => _pauseChanged;

    /// <summary>Emits once, before the scenes close. What runs can still end as usual.</summary>
    public static Observable<Unit> Quitting => _quitting;

    /// <summary>
    /// Called when the window closes. Returning true keeps it open; the callback must then call <see cref="Quit"/>
    /// later.
    /// </summary>
    public static Func<bool>? DelaysClosing { get; set; }

    /// <summary>Called before the system closes the window.</summary>
    public static void EndSession() => IsSessionEnding = true;

    /// <summary>Ends the game after the current frame.</summary>
    public static void Quit() => _quitAsked = true;

    /// <summary>Called by the window.</summary>
    public static void SetFocus(bool hasFocus)
    {
        if (HasFocus == hasFocus)
            return;

        HasFocus = hasFocus;
        _focusChanged.OnNext(hasFocus);
        Settings.Save();
    }

    public static void SetPaused(bool isPaused)
    {
        if (IsPaused == isPaused)
            return;

        IsPaused = isPaused;
        _pauseChanged.OnNext(isPaused);
        Settings.Save();
    }

    /// <summary>Ends the game now: emits <see cref="Quitting"/>, closes all scenes and saves the settings.</summary>
    public static void Close()
    {
        if (_isClosing)
            return;

        _isClosing = true;
        _quitting.OnNext(default);
        IsQuitting = true;
        Scenes.Reset();
        Settings.Save();
    }

    internal static void CloseIfAsked()
    {
        if (_quitAsked)
            Close();
    }

    private static void Reset()
    {
        _isClosing = false;
        var program = (Assembly.GetEntryAssembly() ?? typeof(App).Assembly);
        Name = program.GetName().Name!;
        Version = program.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+')[0] ?? "0";
        Platform = Current();
        DelaysClosing = null;
        (HasFocus, IsPaused, IsSessionEnding, IsQuitting, _quitAsked) = (true, false, false, false, false);
        (_focusChanged, _pauseChanged, _quitting) = (new(), new(), new());
    }

    private static Platform Current() =>
        OperatingSystem.IsWindows() ? Platform.Windows
        : OperatingSystem.IsMacOS() ? Platform.Mac
        : OperatingSystem.IsAndroid() ? Platform.Android
        : OperatingSystem.IsIOS() ? Platform.Ios
        : OperatingSystem.IsBrowser() ? Platform.Browser
        : Platform.Linux;
}

public enum Platform
{
    Windows,
    Mac,
    Linux,
    Android,
    Ios,
    Browser,
}
