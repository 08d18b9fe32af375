/*
 * Stores whether the smart test reminders are wanted and asks for the notification permission when
 * they are switched on.
 */
using Notification;
using Tools;

public sealed class NotificationOptions : LazySingleton<NotificationOptions>
{
    public readonly BoolOption SmartTest = new("smartTestNotification", true);

    public void SetSmartNotificationAndAskForPermissionIfNeeded(bool enable)
    {
        SmartTest.Value = enable;
        if (enable)
            NotificationManager.Instance.AskForPermissionIfNeeded();
    }
}
