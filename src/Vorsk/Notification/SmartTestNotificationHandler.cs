/*
 * Cancels both reminders and schedules them anew at the start and when due dates change, so that
 * old times don't linger beside new ones. Switching the option off cancels both at once; while it
 * is off, ScheduleNofication does nothing.
 */
using Notification;
using Tools;

/// <summary>Keeps two reminders of the reviews scheduled: one for tomorrow or for when the next word is due, and one two days ahead.</summary>
public sealed class SmartTestNotificationHandler : Component
{
    public const string Id = "smartTest", IdReminder = "smartTestReminder";

    [Authored] private NotificationChannelData _channel = null!;
    [Authored] private LearningWordsSaveDataHolder _wordSavedData = null!;
    [Authored] private GameText _title = new();
    [Authored] private GameText _message = new();

    /// <summary>
    /// Both day offsets count from this moment, not from the time of rescheduling.
    /// </summary>
    private DateTime _startSessionDateTime;

    public void CancelPreviousNotifications()
    {
        NotificationManager.Instance.CancelNotification(Id);
        NotificationManager.Instance.CancelNotification(IdReminder);
    }

    public void OnDueDateChanged()
    {
        CancelPreviousNotifications();
        // With no next due time, a session begun on Monday at 18:00 gives Tuesday at 18:00 here
        // and Wednesday at 18:00 below.
        ScheduleNofication(Id, _wordSavedData.ToReviewNow.Value.Next?.ToLocalTimeZone() ?? _startSessionDateTime.AddDays(1));
        ScheduleNofication(IdReminder, _startSessionDateTime.AddDays(2));
    }

    public void ScheduleNofication(string id, DateTime fireTime)
    {
        // A time that has passed is skipped, and its old reminder stays cancelled.
        if (!NotificationOptions.Instance.SmartTest.Value || fireTime <= Time.LocalNow)
            return;

        var manager = NotificationManager.Instance;
        if (manager.CreateNotification(_title, _message, "icon_0", "icon_1", id, null, null, null, data: id) is { } notification)
            manager.Schedule(notification, _channel, fireTime);
    }

    protected override void OnStarted()
    {
        _startSessionDateTime = Time.LocalNow;
        NotificationOptions.Instance.SmartTest.Property.Where(static isOn => !isOn).Subscribe(_ => CancelPreviousNotifications()).AddTo(this);
        // Several changes within one frame cause a single rescheduling.
        _wordSavedData.OnDueDateChanged.OncePerFrame().Subscribe(_ => OnDueDateChanged()).AddTo(this);
        OnDueDateChanged();
    }
}
