namespace Engine2D;

/// <summary>Reminders that a phone shows while the game is closed. A desktop shows none, so they are only kept in mind.</summary>
public static class Notifications
{
    private static readonly Dictionary<string, Notification> Waiting = [];

    static Notifications() => Engine.OnReset(Waiting.Clear);

    /// <summary>False on a desktop: there is nobody to ask.</summary>
    public static bool IsAllowed => false;

    /// <summary>What would be shown, by id.</summary>
    public static IReadOnlyDictionary<string, Notification> Scheduled => Waiting;

    /// <summary>Takes the place of an earlier one with the same id.</summary>
    public static void Schedule(string id, Notification notification) => Waiting[id] = notification;

    public static void Cancel(string id) => Waiting.Remove(id);

    public static void CancelAll() => Waiting.Clear();
}

/// <summary>A reminder with the local time at which it is due and a text that comes back when the player taps it.</summary>
public sealed record Notification(string Title, string Text, DateTime Due, string Data = "");

/// <summary>The rating dialogue that a phone's store lays over the game. A desktop has none.</summary>
public static class StoreReview
{
    /// <summary>False when nothing was shown.</summary>
    public static bool Show() => false;
}
