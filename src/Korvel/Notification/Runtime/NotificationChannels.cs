/*
 * Defines what a notification channel consists of, and an asset in which channels are authored and
 * handed to the managers through INotificationChannel.
 */
namespace Notification;

/// <summary>
/// NotificationAndroidManager casts these values to int for the service, so renumbering them
/// changes what is registered.
/// </summary>
public enum NotificationImportance
{
    None = 0,
    Low = 2,
    Default = 3,
    High = 4,
}

/// <summary>A kind of notification, as the system's settings list it.</summary>
public interface INotificationChannel
{
    string Id { get; }

    string Name { get; }

    string Description { get; }

    NotificationImportance Importance { get; }
}

public sealed class NotificationChannelData : DataAsset, INotificationChannel
{
    [Authored] private string _id = "";
    [Authored] private string _name = "";
    [Authored] private string _description = "";
    [Authored] private NotificationImportance _importance = NotificationImportance.Default;

    /// <summary>
    /// Explicit, so it can be read only through INotificationChannel.
    /// </summary>
    string INotificationChannel.Id => _id;

    string INotificationChannel.Name => _name;

    public string Description => _description;

    public NotificationImportance Importance => _importance;
}
