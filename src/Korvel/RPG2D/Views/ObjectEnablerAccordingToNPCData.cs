namespace RPG2D.Views;

/// <summary>Shows its object while an NPC is set, or while none is.</summary>
public sealed class ObjectEnablerAccordingToNPCData : Component
{
    [Authored] private bool _activeWhenNull;

    protected override void OnStarted() =>
        this.GetAbove<NPCReactiveDataContainer>()?.Property.Subscribe(npc => Object.SetActive(npc == null == _activeWhenNull)).AddTo(this);
}
