namespace Notification;

/// <summary>The notification service of one platform. Times are local.</summary>
public interface INotificationManager
{
    void Init(IEnumerable<INotificationChannel> channels);

    INotification? CreateNotification(
        string title, string text, string? smallIcon, string? largeIcon, string? id, string? subtitle, string? categoryIdentifier, string? threadIdentifier, string? data);

    /// <summary>Returns the id by which the notification can be cancelled.</summary>
    string Schedule(INotification notification, INotificationChannel channel, DateTime fireTime);

    void Reschedule(string id, INotification notification, INotificationChannel channel, DateTime fireTime);

    void CancelNotification(string id);

    void CancelAll();

    LastNotificationModel? GetLastNotificationData();

    void AskForUserPermission();

    void AskForUserPermissionIfNeeded()
    {
        if (!HasUserConsent())
            AskForUserPermission();
    }

    bool HasUserConsent();
}
