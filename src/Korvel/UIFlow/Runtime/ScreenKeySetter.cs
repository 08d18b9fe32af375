using Analytics;

namespace UIFlow;

/// <summary>Attaches the name of the top screen to crash reports.</summary>
public sealed class ScreenKeySetter : Component
{
    [Authored] private UIScreenStack _stack = null!;

    protected override void OnStarted() => _stack.Stack.ReactiveCount
        .Skip(1)
        .Subscribe(_ => AnalyticsManager.CurrentPlatform.SetCustomKey("UIScreen", _stack.GetLast()?.Name ?? "none"))
        .AddTo(this);
}
