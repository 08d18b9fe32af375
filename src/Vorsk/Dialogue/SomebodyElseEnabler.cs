using ActionSequence;
using RPG2D;

/// <summary>Shows its object while somebody speaks with the player, but not while the player reads something aloud or a scene of the story runs.</summary>
public sealed class SomebodyElseEnabler : Component
{
    [Authored] private NPCData _player = null!;

    protected override void OnStarted() => this.GetAbove<NPCReactiveDataContainer>()!.Property
        .Subscribe(speaker => Object.SetActive(speaker != null && speaker != _player && !ActionSequenceEvents.Instance.ShouldHideUI))
        .AddTo(this);
}
