using Tools;

namespace RPG2D;

/// <summary>Fires when the player has finished reading its object's text.</summary>
public sealed class TriggerAfterObjectInteraction : BaseTrigger
{
    protected override void OnCreated()
    {
        base.OnCreated();
        this.Get<ObjectInteractable>()!.OnInteractionFinished.Subscribe(_ => Trigger()).AddTo(this);
    }
}
