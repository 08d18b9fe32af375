using Analytics;

namespace Tooltips;

/// <summary>Notes which tooltips the players open.</summary>
public sealed class TooltipLogger : Component
{
    protected override void OnStarted() => TooltipManager.Instance.TooltipOpenedObservable
        .Subscribe(static model => AnalyticsManager.CurrentPlatform.LogEvent("Tooltip", model.Tag))
        .AddTo(this);
}
