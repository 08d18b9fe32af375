namespace ActionSequence.Views;

/// <summary>Shows its content while the running sequence can be skipped, after a short delay.</summary>
public sealed class ActionSequenceSkipButtonDisplayView : Component
{
    private const double ShowDelaySec = 0.5;

    [Authored] private SceneObject _content = null!;

    protected override void OnStarted()
    {
        ActionSequenceEvents.Instance.OnActionSequenceStarted.Delay(ShowDelaySec).Subscribe(_ => Refresh()).AddTo(this);
        ActionSequenceEvents.Instance.OnActionSequenceFinished.Subscribe(_ => Refresh()).AddTo(this);
        Refresh();
    }

    private void Refresh() => _content.SetActive(ActionSequenceEvents.Instance.IsAnyRunning(static sequence => sequence.AllowSkip));
}
