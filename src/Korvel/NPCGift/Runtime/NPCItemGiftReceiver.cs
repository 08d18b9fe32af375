using Inventory;
using RPG2D;
using Tools;

namespace NPCGift;

/// <summary>Makes an NPC accept an item as a gift, and fires when it is given.</summary>
public class NPCItemGiftReceiver : BaseTrigger
{
    [Authored] private NPCData _npc = null!;
    [Authored] private ItemData _item = null!;
    [Authored] private NPCGiftSaveData _saveData = null!;

    public NPCData NPC => _npc;

    public bool CanReceiveGift(NPCItemGift? gift) => gift != null && Object.ActiveInHierarchy && gift.NPC == _npc && gift.Item == _item;

    public virtual void OnItemReceived(NPCItemGift gift) => Trigger();

    protected override void OnEnabled() => _saveData.Register(this);

    protected override void OnDisabled() => _saveData.Unregister(this);
}
