using UITools;

namespace Analytics;

/// <summary>Reports each click on its button.</summary>
public sealed class ButtonClickLogger : BasicButton
{
    [Authored] private string _key = "";

    public override void ClickAction()
    {
        if (_key.Length > 0)
            AnalyticsManager.CurrentPlatform.LogEvent(AnalyticsStandardEvents.ButtonClick, _key);
    }
}

/// <summary>Reports each change of its toggle, to on and to off.</summary>
public sealed class ToggleClickLogger : Component
{
    [Authored] private string _key = "";

    private Toggle _toggle = null!;

    protected override void OnCreated() => _toggle = this.Get<Toggle>()!;

    protected override void OnEnabled() => _toggle.Changed
        .Subscribe(_ => AnalyticsManager.CurrentPlatform.LogEvent(AnalyticsStandardEvents.ButtonClick, _key))
        .AddToEnabled(this);
}
