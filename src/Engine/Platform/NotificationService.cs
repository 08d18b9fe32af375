namespace Engine2D;

/// <summary>
/// The system's service for notifications that appear while the game is closed.
/// A desktop has no permissions or channels; there <see cref="DesktopNotifications"/> shows what is scheduled here.
/// </summary>
public static class NotificationService
{
    private static readonly Dictionary<string, SystemNotificationChannel> RegisteredChannels = [];
    private static readonly Dictionary<int, SystemNotification> Waiting = [];
    private static readonly List<string> Requests = [];

    static NotificationService() => Engine.OnReset(() =>
    {
        RegisteredChannels.Clear();
        Waiting.Clear();
        Requests.Clear();
        LastOpened = null;
    });

    public static IReadOnlyDictionary<string, SystemNotificationChannel> Channels => RegisteredChannels;

    /// <summary>The notifications that are scheduled or shown, by their number.</summary>
    public static IReadOnlyDictionary<int, SystemNotification> Pending => Waiting;

    public static IReadOnlyList<string> RequestedPermissions => Requests;

    /// <summary>The notification by which the player last opened the game; the system's launcher sets it.</summary>
    public static (int Id, SystemNotification Notification)? LastOpened { get; set; }

    public static bool HasPermission(string permission) => false;

    public static void RequestPermission(string permission) => Requests.Add(permission);

    public static void RegisterChannel(SystemNotificationChannel channel) => RegisteredChannels[channel.Id] = channel;

    /// <summary>True if the notification's fire time has not come yet.</summary>
    public static bool IsScheduled(int id) => Waiting.TryGetValue(id, out var notification) && notification.FireTime > Time.LocalNow;

    /// <summary>Schedules under the given id, replacing any notification with it, or else under a free one. Returns the id.</summary>
    public static int Send(SystemNotification notification, int? id = null)
    {
        var number = id ?? Enumerable.Range(1, Waiting.Count + 1).First(static free => !Waiting.ContainsKey(free));
        Waiting[number] = notification;
        return number;
    }

    public static void Cancel(int id) => Waiting.Remove(id);

    public static void CancelAll() => Waiting.Clear();
}

/// <summary>A kind of notification that the player can mute in the system's settings. Its importance goes from 0, none, to 4, high.</summary>
public sealed record SystemNotificationChannel(string Id, string Name, string Description, int Importance);

/// <summary>A notification with its local time, and the data that comes back when the player opens the game from it.</summary>
public sealed record SystemNotification(string Title, string Text, string? SmallIcon, string? LargeIcon, DateTime FireTime, string? Data, string ChannelId);
