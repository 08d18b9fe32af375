namespace Notification;

/// <summary>What a notification shows. Each system uses some of the members and leaves the others empty.</summary>
public interface INotification
{
    string Title { get; }

    string Text { get; }

    string? SmallIcon => "";

    string? LargeIcon => "";

    /// <summary>The id by which a later run can cancel or replace the notification.</summary>
    string? Id { get; }

    string? Subtitle => "";

    string? CategoryIdentifier => "";

    string? ThreadIdentifier => "";

    /// <summary>Passed back to the game when the player opens it from the notification.</summary>
    string? Data { get; }
}

public sealed record AndroidNotificationModel(string Title, string Text, string? SmallIcon, string? LargeIcon, string? Id, string? Data) : INotification;

public sealed record IOSNotificationModel(
    string Title, string Text, string? Subtitle, string? CategoryIdentifier, string? ThreadIdentifier, string? Id, string? Data) : INotification;

/// <summary>The notification by which the player opened the game.</summary>
public sealed record LastNotificationModel(string Id, string? Data, string ChannelId);
