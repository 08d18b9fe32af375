using ActionSequence;
using UIFlow;
using UITools;

/// <summary>
/// Shows the world's buttons, unless a screen of one of the listed layers is open or an action sequence hides the interface.
/// </summary>
public sealed class HomeMenuButtonCanvasView : WidgetWithContent
{
    [Authored] private UIScreenStack _stack = null!;
    [Authored] private UIScreenLayer[] _hideUILayers = [];

    public bool ShouldShow() => !_stack.HasAnyScreenOfTypes(_hideUILayers) && !ActionSequenceEvents.Instance.ShouldHideUI;

    public void RefreshView() => Show(ShouldShow());

    protected override void OnStarted()
    {
        _stack.Stack.ReactiveCount.Skip(1).QuietFrames(2).Subscribe(_ => RefreshView()).AddTo(this);
        ActionSequenceEvents.Instance.CurrentActionSequences.ReactiveCount.Skip(1).Subscribe(_ => RefreshView()).AddTo(this);
        RefreshView();
    }
}
