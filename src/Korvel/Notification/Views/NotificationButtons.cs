/*
 * Buttons that act directly on NotificationManager: one cancels all notifications, the other
 * creates one from authored texts and schedules it.
 */
using UITools;

namespace Notification;

public sealed class CancelAllNotificationsButton : BasicButton
{
    public override void ClickAction() => NotificationManager.Instance.CancelAll();
}

/// <summary>Schedules a notification some seconds ahead, to try notifications on a device.</summary>
public sealed class ScheduleNotificationButton : BasicButton
{
    [Authored] private NotificationChannelData _channel = null!;
    [Authored] private string _title = "";
    [Authored] private string _text = "";
    [Authored] private string _smallIcon = "";
    [Authored] private string _largeIcon = "";
    [Authored] private float _delaySeconds = 120;

    public override void ClickAction()
    {
        var manager = NotificationManager.Instance;
        // No id is passed, so on Android each press adds another notification instead of replacing
        // the last. The returned id is not kept. A null result schedules nothing.
        if (manager.CreateNotification(_title, _text, _smallIcon, _largeIcon, null, null, null, null, null) is { } notification)
            manager.Schedule(notification, _channel, Time.LocalNow.AddSeconds(_delaySeconds));
    }
}
