/*
 * Schedules local notifications and checks how they are replaced, cancelled, reported to analytics
 * and shown on a desktop. Schedule and Create build them with one channel and a due time a day
 * ahead, and NotificationService holds what is pending. The platform is set before the manager is
 * added or the desktop part is started, because both act on it at that moment.
 */
using Analytics;
using Notification;
using Tests.UIFlowTests;

namespace Tests.NotificationTests;

public sealed class LocalNotifications : GameTest
{
    private static NotificationManager Manager => NotificationManager.Instance;

    private static NotificationChannelData Channel => Assets.Load<NotificationChannelData>("Notifications/Reviews");

    [Fact]
    public void One_with_an_id_replaces_its_forerunner_and_others_coexist()
    {
        Schedule("first", "review");
        Schedule("second", "review");
        var ids = new[] { Schedule("a", null), Schedule("b", null) };
        // The id given here decides what is replaced, not the "other" the notification was created
        // with. So "third" takes the place of "second", while the two without an id keep their own
        // places.
        Manager.Reschedule("review", Create("third", "other"), Channel, Time.LocalNow.AddDays(2));
        Assert.Equal(["a", "b", "third"], NotificationService.Pending.Values.Select(static pending => pending.Title).Order());

        Manager.CancelNotification("review");
        Manager.CancelNotification(ids[0]);
        Assert.Equal("b", Assert.Single(NotificationService.Pending).Value.Title);
    }

    [Theory, InlineData(Platform.Linux, 0), InlineData(Platform.Android, 1)]
    public void Only_phones_register_the_channel_and_ask_for_permission(Platform platform, int count)
    {
        App.Platform = platform;
        Scenes.Add(Assets.Load<Template>("Managers/Reviews").Copy());
        Assert.Equal((count, count), (NotificationService.Channels.Count, NotificationService.RequestedPermissions.Count));
    }

    [Fact]
    public void An_opening_is_reported_once_when_analytics_are_ready()
    {
        Schedule("Words wait", "review");
        // The opening is noted before the manager and analytics exist, as when a tap launches the
        // app, so the report has to wait for Init.
        NotificationService.LastOpened = NotificationService.Pending.Select(static pair => (pair.Key, pair.Value)).Single();
        Scenes.Add(Assets.Load<Template>("Managers/Reviews").Copy());
        Frames(5);

        var platform = new NotingPlatform();
        AnalyticsManager.Instance.Init(platform);
        Frames(2);
        // Losing and regaining the focus is a second chance to report the same opening, and Single
        // proves that it is not used.
        App.SetFocus(false);
        App.SetFocus(true);
        Frames(2);
        Assert.Contains("review", Assert.Single(platform.Events, static note => note.Contains("LocalNotificationOpened")));
    }

    [Fact]
    public void On_linux_they_appear_behind_another_window_and_become_timers_at_quitting()
    {
        var started = new List<string>();
        var calendar = new TestCalendar(new DateTime(2031, 4, 1, 12, 0, 0));
        // The starter notes the commands and runs none, with their arguments joined by bars. It
        // has to be set again after a restart, before the desktop part starts.
        void Launch()
        {
            (App.Platform, Time.Calendar, DesktopNotifications.Starter) = (Platform.Linux, calendar, command => started.Add(string.Join('|', command)));
            DesktopNotifications.Start();
        }

        Launch();
        Schedule("Today", "7");
        // A day later the first notification is due, and the second is scheduled from this new
        // day, so it falls on 3 April at noon.
        calendar.Now += TimeSpan.FromDays(1);
        Schedule("-$HOME", "8");
        App.SetFocus(false);
        Seconds(61);
        Assert.Equal("notify-send|-a|Kotonoha|--|Today|", Assert.Single(started));

        Restart();
        Assert.Contains("--unit=kotonoha-8|--on-calendar=2031-04-03 12:00:00 UTC|", started[1]);
        // The "--" keeps the leading dash of the title from being read as an option, and the
        // doubled dollar sign keeps $HOME from being expanded.
        Assert.EndsWith("|--|-$$HOME|", started[1]);

        Launch();
        // The next launch stops the timer and has the notification pending again, so that it
        // cannot appear twice.
        Assert.EndsWith("stop|kotonoha-8.timer", started[2]);
        Assert.Equal("-$HOME", NotificationService.Pending[8].Title);
        Manager.CancelAll();
        Restart();
        // With nothing pending, quitting sets no timer, so the count stays at three: one shown,
        // one timer set, one stopped.
        Assert.Equal(3, started.Count);
    }

    /// <summary>
    /// The id is passed as data too, which lets the analytics test find "review" in the report.
    /// </summary>
    private static INotification Create(string title, string? id) => Manager.CreateNotification(title, "", null, null, id, null, null, null, data: id)!;

    private static string Schedule(string title, string? id) => Manager.Schedule(Create(title, id), Channel, Time.LocalNow.AddDays(1));
}
