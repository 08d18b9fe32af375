/*
 * Looks for an opened notification at the start and at each return from the background, and logs a
 * new one to analytics as soon as the platform runs.
 */
using System.Globalization;
using Analytics;
using Tools;

namespace Notification;

/// <summary>Reports once that the player has opened the game from a notification.</summary>
public sealed class LocalNotificationLogger : Component
{
    private LastNotificationModel? _previousNotification;

    /// <summary>
    /// The prepended false makes the first check run at once, without waiting for a focus change.
    /// </summary>
    protected override void OnStarted() => ApplicationFocusEventsHandler.OnApplicationLooseFocusOrPauseObservable
        .Prepend(false)
        .Where(static isInBackground => !isInBackground)
        .Subscribe(_ => Check())
        .AddTo(this);

    private void Check()
    {
        var opened = NotificationManager.Instance.GetLastNotificationData();
        // The same notification can be returned at several checks, so id and data are compared
        // together.
        if (opened == null || (opened.Id, opened.Data) == (_previousNotification?.Id, _previousNotification?.Data))
            return;

        _previousNotification = opened;
        // A numeric id gives way to the data: id "17" with data "daily" logs "daily".
        var value = int.TryParse(opened.Id, CultureInfo.InvariantCulture, out _) ? opened.Data ?? "" : opened.Id;
        Observable.EveryUpdate()
            .Prepend(Unit.Default)
            .Where(static _ => AnalyticsManager.Instance.IsInitAndPlatformRunning)
            .Take(1)
            .Subscribe(_ => AnalyticsManager.CurrentPlatform.LogEvent("LocalNotificationOpened", value))
            .AddTo(this);
    }
}
