using Inventory;
using Quest;
using RPG2D;

namespace NPCGift;

/// <summary>A quest objective: give an NPC a number of an item.</summary>
public sealed class NPCGiftRelatedQuestObjective : QuestObjectiveByStep
{
    [Authored] private NPCData _npc = null!;
    [Authored] private ItemData _item = null!;
    [Authored] private int _total = 1;
    [Authored] private NPCGiftSaveData _savedData = null!;

    protected override (int Current, int Total) GetCurrentProgress() => (_savedData.GetItemCountGivenToNPC(_item, _npc), _total);
}
