/*
 * Translates the string ids and models of INotificationManager into the numeric ids and
 * SystemNotification objects of NotificationService. GetPlatformId does the mapping for
 * scheduling, rescheduling and cancelling, so the three agree on a notification: "42" becomes 42,
 * while "daily" becomes its stable hash. A channel passed to Schedule should have been registered
 * by Init, since Convert refers to it only by its id.
 */
using System.Globalization;

namespace Notification;

/// <summary>Schedules notifications through a service that uses numeric ids, which are derived from the string ids.</summary>
public sealed class NotificationAndroidManager : INotificationManager
{
    private const string Permission = "android.permission.POST_NOTIFICATIONS";

    public void Init(IEnumerable<INotificationChannel> channels)
    {
        foreach (var channel in channels)
        {
            // An authored value outside the enum, such as 1, is registered as Default (3).
            var importance = Enum.IsDefined(channel.Importance) ? channel.Importance : NotificationImportance.Default;
            NotificationService.RegisterChannel(new(channel.Id, channel.Name, channel.Description, (int)importance));
        }
    }

    /// <summary>
    /// The subtitle and the category and thread identifiers are dropped, as
    /// AndroidNotificationModel does not carry them.
    /// </summary>
    public INotification CreateNotification(
        string title, string text, string? smallIcon, string? largeIcon, string? id, string? subtitle, string? categoryIdentifier, string? threadIdentifier, string? data) =>
        new AndroidNotificationModel(title, text, smallIcon, largeIcon, id, data);

    public string Schedule(INotification notification, INotificationChannel channel, DateTime fireTime)
    {
        var content = Convert(notification, channel, fireTime);
        // Without an id, the service picks a number, whose text GetPlatformId later parses back to
        // the same number.
        if (notification.Id is not { } id)
            return NotificationService.Send(content).ToString(CultureInfo.InvariantCulture);

        // Removes an earlier notification with this id, so that scheduling twice replaces it.
        CancelNotification(id);
        NotificationService.Send(content, GetPlatformId(id));
        return id;
    }

    public void Reschedule(string id, INotification notification, INotificationChannel channel, DateTime fireTime)
    {
        if (NotificationService.IsScheduled(GetPlatformId(id)))
            NotificationService.Send(Convert(notification, channel, fireTime), GetPlatformId(id));
        else
            Schedule(notification, channel, fireTime);
    }

    public void CancelNotification(string id) => NotificationService.Cancel(GetPlatformId(id));

    public void CancelAll() => NotificationService.CancelAll();

    /// <summary>
    /// The id is the service's number as text, so a notification scheduled as "daily" comes back
    /// with its hash; recognise it by its data.
    /// </summary>
    public LastNotificationModel? GetLastNotificationData() => NotificationService.LastOpened is var (id, notification)
        ? new(id.ToString(CultureInfo.InvariantCulture), notification.Data, notification.ChannelId)
        : null;

    public void AskForUserPermission() => NotificationService.RequestPermission(Permission);

    public bool HasUserConsent() => NotificationService.HasPermission(Permission);

    /// <summary>A numeric id was assigned by the service to a notification without an id, and is used as is.</summary>
    private static int GetPlatformId(string id) => int.TryParse(id, CultureInfo.InvariantCulture, out var number) ? number : id.GetStableHash();

    private static SystemNotification Convert(INotification notification, INotificationChannel channel, DateTime fireTime) =>
        new(notification.Title, notification.Text, notification.SmallIcon, notification.LargeIcon, fireTime, notification.Data, channel.Id);
}
