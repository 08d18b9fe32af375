/*
 * Each trigger offers _count of the authored item to the authored NPC through
 * NPCGiftSaveData.GiveGift, which looks for a willing receiver and announces the outcome.
 */
using Inventory;
using RPG2D;
using Tools;

namespace NPCGift;

/// <summary>Gives an item to an NPC when triggered.</summary>
public sealed class NPCItemGiftSender : Component, ITriggerable
{
    [Authored] private NPCData _npc = null!;
    [Authored] private ItemData _item = null!;
    [Authored] private int _count = 1;
    [Authored] private NPCGiftSaveData _savedData = null!;

    public void Trigger(SceneObject? source = null) => _savedData.GiveGift(new NPCItemGift(_npc, _item), _count);
}
