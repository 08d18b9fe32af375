using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>A message in a small window of the system, for a game that has no window of its own.</summary>
internal static partial class SystemMessage
{
    private const uint Information = 0x40;
    private const int KillSignal = 9;

    /// <summary>Returns when the player dismisses the message. After a few seconds the program exits, and the message with it.</summary>
    public static void Show(string text)
    {
        AppDomain.CurrentDomain.ProcessExit += static (_, _) => KillChildren();
        using var patience = new Timer(static _ => Environment.Exit(1), null, TimeSpan.FromSeconds(8), Timeout.InfiniteTimeSpan);
        _ = Sdl.ShowMessageBox(Information, App.Name, text, 0);
    }

    /// <summary>On Linux the window belongs to a child process, which would outlive the game.</summary>
    private static void KillChildren()
    {
        if (!OperatingSystem.IsLinux())
            return;

        foreach (var children in Directory.EnumerateDirectories("/proc/self/task").Select(static thread => $"{thread}/children").Where(File.Exists))
            foreach (var child in File.ReadAllText(children).Split(' ', StringSplitOptions.RemoveEmptyEntries))
                _ = Kill(int.Parse(child, CultureInfo.InvariantCulture), KillSignal);
    }

    [LibraryImport("libc", EntryPoint = "kill")]
    private static partial int Kill(int process, int signal);
}
