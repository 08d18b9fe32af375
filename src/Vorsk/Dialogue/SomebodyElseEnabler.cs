using ActionSequence;
using RPG2D;
using Tools;

/// <summary>Activates its object while the speaker is not the player and no action sequence hides the interface.</summary>
public sealed class SomebodyElseEnabler : Component
{
    [Authored] private NPCData _player = null!;

    protected override void OnStarted() => this.ListenAbove<NPCData>()
        .Subscribe(speaker => Object.SetActive(speaker != null && speaker != _player && !ActionSequenceEvents.Instance.ShouldHideUI))
        .AddTo(this);
}
