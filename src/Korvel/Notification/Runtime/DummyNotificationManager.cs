/*
 * Answers each INotificationManager call neutrally, so that callers need no separate branch.
 * CreateNotification returns null, which callers must check before scheduling, and HasUserConsent
 * returns false, so the interface's AskForUserPermissionIfNeeded still goes on to
 * AskForUserPermission, which is empty here.
 */
namespace Notification;

/// <summary>For a system without notifications: does nothing.</summary>
public sealed class DummyNotificationManager : INotificationManager
{
    public void Init(IEnumerable<INotificationChannel> channels) { }

    public INotification? CreateNotification(
        string title, string text, string? smallIcon, string? largeIcon, string? id, string? subtitle, string? categoryIdentifier, string? threadIdentifier, string? data) => null;

    public string Schedule(INotification notification, INotificationChannel channel, DateTime fireTime) => "";

    public void Reschedule(string id, INotification notification, INotificationChannel channel, DateTime fireTime) { }

    public void CancelNotification(string id) { }

    public void CancelAll() { }

    public LastNotificationModel? GetLastNotificationData() => null;

    public void AskForUserPermission() { }

    public bool HasUserConsent() => false;
}
