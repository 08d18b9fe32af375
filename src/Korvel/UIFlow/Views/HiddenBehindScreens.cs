namespace UIFlow;

/// <summary>Makes its canvas group invisible while a screen of one of the layers is open.</summary>
public sealed class HiddenBehindScreens : Component
{
    [Authored] private UIScreenStack _stack = null!;
    [Authored] private UIScreenLayer[] _layers = [];

    protected override void OnStarted()
    {
        var group = this.Get<CanvasGroup>()!;
        _stack.Stack.ReactiveCount.Subscribe(_ => group.Alpha = _stack.HasAnyScreenOfTypes(_layers) ? 0 : 1).AddTo(this);
    }
}
