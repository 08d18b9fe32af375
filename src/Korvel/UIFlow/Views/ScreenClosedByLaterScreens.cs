namespace UIFlow;

/// <summary>Closes a screen that is drawn over all others when another one opens, and leaves that one open.</summary>
public sealed class ScreenClosedByLaterScreens : Component
{
    [Authored] private UIScreen _screen = null!;
    [Authored] private UIScreenStack _stack = null!;
    [Authored] private UIScreenLayer[] _ignoredLayers = [];

    protected override void OnCreated() => _stack.Stack.Added
        .Where(added => added.Value != _screen && !_ignoredLayers.Contains(added.Value.Layer) && _stack.Contains(_screen))
        .DelayFrames(1)
        .Subscribe(_ => _screen.CloseAlone())
        .AddTo(this);
}
