namespace ActionSequence.Views;

/// <summary>Hides its content while a sequence that hides the interface runs.</summary>
public sealed class HiddenDuringActionSequence : Component
{
    [Authored] private SceneObject _content = null!;

    protected override void OnStarted() => ActionSequenceEvents.Instance.CurrentActionSequences.ReactiveCount
        .Subscribe(_ => _content.SetActive(!ActionSequenceEvents.Instance.ShouldHideUI))
        .AddTo(this);
}
