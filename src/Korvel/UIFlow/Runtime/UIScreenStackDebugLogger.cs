namespace UIFlow;

/// <summary>Writes the open screens into the log whenever their number changes.</summary>
public sealed class UIScreenStackDebugLogger : Component
{
    [Authored] private UIScreenStack _stack = null!;

    protected override void OnStarted() => _stack.Stack.ReactiveCount
        .Skip(1)
        .Subscribe(_ => Log.Info($"{_stack.Name}: {string.Join(", ", _stack.Stack.Select(static screen => screen.Name))}"))
        .AddTo(this);
}
