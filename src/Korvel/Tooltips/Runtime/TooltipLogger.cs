/*
 * Logs the tag of each model as soon as Show is called, before the tooltip itself opens; untagged
 * tooltips are logged as "none".
 */
using Analytics;

namespace Tooltips;

/// <summary>Reports each opened tooltip to analytics.</summary>
public sealed class TooltipLogger : Component
{
    protected override void OnStarted() => TooltipManager.Instance.TooltipOpenedObservable
        .Subscribe(static model => AnalyticsManager.CurrentPlatform.LogEvent("Tooltip", model.Tag))
        .AddTo(this);
}
