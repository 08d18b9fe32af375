using UIFlow;

namespace Tutorial;

/// <summary>Closes all screens when a tutorial that requires it starts.</summary>
public sealed class ScreenCloserWherTutoStartsIfNeeded : Component
{
    [Authored] private UIScreenStack _stack = null!;

    protected override void OnStarted() => TutorialManager.Instance?.CurrentTutorial
        .Where(static tutorial => tutorial is { ScreenStackShouldBeClosed: true })
        .Subscribe(_ => _stack.CloseAll())
        .AddTo(this);
}
