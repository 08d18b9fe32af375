/*
 * When triggered, sends the authored key as the value of a fixed event name; an empty key sends
 * nothing.
 */
using Tools;

namespace Analytics;

/// <summary>Sends an analytics event when triggered.</summary>
public sealed class AnalyticsEventLogger : Component, ITriggerable
{
    [Authored] private string _key = "";

    public void Trigger(SceneObject? source = null)
    {
        if (_key.Length > 0)
            AnalyticsManager.CurrentPlatform.LogEvent("AnalyticEvent", _key);
    }
}
