using System.ComponentModel;
using System.Diagnostics;
using System.Text.Json;
using static System.FormattableString;

namespace Engine2D;

/// <summary>
/// Shows the notifications of <see cref="NotificationService"/> on Linux. While the game runs, those that fall due behind another
/// window are shown at once. At quitting the rest become timers of the user's session, and the next start takes them back.
/// </summary>
public static class DesktopNotifications
{
    private const string HandedOverKey = "handedOverNotifications";
    private const double CheckInterval = 30;

    static DesktopNotifications() => Engine.OnReset(() => Starter = StartProgram);

    /// <summary>Windows and macOS show notifications only for installed or signed applications.</summary>
    public static bool AreAvailable => App.Platform == Platform.Linux;

    /// <summary>Starts a program with its arguments; tests only take note of it.</summary>
    public static Action<string[]> Starter { get; set; } = StartProgram;

    /// <summary>Called once by the program, so that tests leave no timers behind.</summary>
    public static void Start()
    {
        if (!AreAvailable)
            return;

        TakeBack();
        Observable.Interval(TimeSpan.FromSeconds(CheckInterval), Time.UnscaledClock).Subscribe(static _ => ShowDue());
        App.Quitting.Subscribe(static _ => HandOver());
    }

    private static string Unit(int id) => Invariant($"kotonoha-{(uint)id}");

    private static string[] ShowCommand(string title, string text) => ["notify-send", "-a", "Kotonoha", "--", title, text];

    private static void ShowDue()
    {
        foreach (var (id, notification) in NotificationService.Pending.Where(static pending => !NotificationService.IsScheduled(pending.Key)).ToArray())
        {
            NotificationService.Cancel(id);
            if (!App.HasFocus)
                Starter(ShowCommand(notification.Title, notification.Text));
        }
    }

    private static void HandOver()
    {
        var waiting = NotificationService.Pending.Where(static pending => NotificationService.IsScheduled(pending.Key)).ToDictionary();
        if (waiting.Count == 0)
            return;

        Settings.Set(HandedOverKey, JsonSerializer.Serialize(waiting));
        Settings.Save();
        foreach (var (id, notification) in waiting)
        {
            var time = Time.UtcNow + (notification.FireTime - Time.LocalNow);

            // systemd would read a single $ as the name of a variable.
            Starter([
                "systemd-run", "--user", "--collect", "--quiet", $"--unit={Unit(id)}", Invariant($"--on-calendar={time:yyyy-MM-dd HH:mm:ss} UTC"),
                "--timer-property=RemainAfterElapse=no", .. ShowCommand(notification.Title.Replace("$", "$$"), notification.Text.Replace("$", "$$")),
            ]);
        }
    }

    /// <summary>
    /// Stops the timers of the last run and schedules their notifications in the game again, so that they survive a run in which no
    /// slot is loaded.
    /// </summary>
    private static void TakeBack()
    {
        var handedOver = ReadHandedOver();
        Settings.Remove(HandedOverKey);
        if (handedOver.Count == 0)
            return;

        Starter(["systemctl", "--user", "--quiet", "stop", .. handedOver.Keys.Select(static id => Unit(id) + ".timer")]);
        foreach (var (id, notification) in handedOver)
            if (notification is { Title: not null, Text: not null } && notification.FireTime > Time.LocalNow)
                NotificationService.Send(notification, id);
    }

    private static Dictionary<int, SystemNotification?> ReadHandedOver()
    {
        try
        {
            return Settings.GetString(HandedOverKey) is { Length: > 0 } text ? JsonSerializer.Deserialize<Dictionary<int, SystemNotification?>>(text) ?? [] : [];
        }
        catch (JsonException)
        {
            return [];
        }
    }

    private static void StartProgram(string[] command)
    {
        try
        {
            Process.Start(command[0], command[1..]).Dispose();
        }
        catch (Win32Exception)
        {
            Log.Info($"There are no reminders, because {command[0]} is missing.");
        }
    }
}
