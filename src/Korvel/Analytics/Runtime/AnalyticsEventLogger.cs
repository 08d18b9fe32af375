using Tools;

namespace Analytics;

/// <summary>Reports that something in a scene has happened.</summary>
public sealed class AnalyticsEventLogger : Component, ITriggerable
{
    [Authored] private string _key = "";

    public void Trigger(SceneObject? source = null)
    {
        if (_key.Length > 0)
            AnalyticsManager.CurrentPlatform.LogEvent("AnalyticEvent", _key);
    }
}
