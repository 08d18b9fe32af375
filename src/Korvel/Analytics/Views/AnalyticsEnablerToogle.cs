using UITools;

namespace Analytics;

/// <summary>The toggle that turns analytics on or off.</summary>
public sealed class AnalyticsEnablerToogle : ReactiveToggle
{
    protected override ReadOnlyReactiveValue<bool> EnableProperty => AnalyticsOptions.Instance.AnalyticsEnabled.Property;

    protected override void SetEnabled(bool isEnabled) => AnalyticsOptions.Instance.AnalyticsEnabled.Value = isEnabled;
}
