/*
 * Gives the game a single access point to notifications and passes each call on to
 * _plateformManager. NotificationInitializer calls Init with the channels before it asks for
 * permission. To schedule, a caller creates a notification, checks it for null and passes it to
 * Schedule with a channel; the returned id is the one to keep for Reschedule or
 * CancelNotification.
 */
using Tools;

namespace Notification;

/// <summary>Schedules notifications that appear while the game is closed, through the manager of the system.</summary>
public sealed class NotificationManager : LazySingleton<NotificationManager>
{
    /// <summary>
    /// Must keep the interface type: AskForUserPermissionIfNeeded is a default interface method,
    /// which cannot be called through the class.
    /// </summary>
    private readonly INotificationManager _plateformManager = new NotificationAndroidManager();

    public void Init(IEnumerable<INotificationChannel> channels) => _plateformManager.Init(channels);

    public INotification? CreateNotification(
        string title, string text, string? smallIcon, string? largeIcon, string? id, string? subtitle, string? categoryIdentifier, string? threadIdentifier, string? data) =>
        _plateformManager.CreateNotification(title, text, smallIcon, largeIcon, id, subtitle, categoryIdentifier, threadIdentifier, data);

    public string Schedule(INotification notification, INotificationChannel channel, DateTime fireTime) =>
        _plateformManager.Schedule(notification, channel, fireTime);

    public void Reschedule(string id, INotification notification, INotificationChannel channel, DateTime fireTime) =>
        _plateformManager.Reschedule(id, notification, channel, fireTime);

    public void CancelNotification(string id) => _plateformManager.CancelNotification(id);

    public void CancelAll() => _plateformManager.CancelAll();

    public LastNotificationModel? GetLastNotificationData() => _plateformManager.GetLastNotificationData();

    public void AskForUserPermission() => _plateformManager.AskForUserPermission();

    public bool HasUserConsent() => _plateformManager.HasUserConsent();

    /// <summary>
    /// Asks only if HasUserConsent returns false.
    /// </summary>
    public void AskForPermissionIfNeeded() => _plateformManager.AskForUserPermissionIfNeeded();
}
