using Dialogue;
using Inventory;
using Quest;
using RPG2D;

namespace NPCGift;

/// <summary>Starts an NPC's dialogue in reaction to a gift.</summary>
public sealed class NPCGiftDialogueReactionManager : Component
{
    /// <summary>The refusal dialogues for specific NPC types.</summary>
    [Authored] private SpecificDialogueForNPCType[] _customDialoguesForType = [];
    [Authored] private DialogueNodeData _defaultNotInterestedDialogue = null!;
    [Authored] private NPCGiftSaveData _giftSavedData = null!;

    private NPCDialogueManager _npcDialogueManager = null!;

    public void OnGiftEvent(NPCGiftDoneEventData gift)
    {
        // Gifts are usually offered during a dialogue, which then continues with the reaction.
        if (_npcDialogueManager.IsDialogueRunning)
            _npcDialogueManager.ContinueCurrentDialogueWith(GetDialogue(gift));
        else
            _npcDialogueManager.StartDialogueWithNPC(GetDialogue(gift), gift.Gift.NPC);
    }

    public DialogueNodeData? GetDialogue(NPCGiftDoneEventData gift) =>
        gift.Accepted ? (gift.Receiver as IWithDialogue)?.Dialogue : GetNotInterestedDialogue(gift.Gift.NPC);

    public DialogueNodeData GetNotInterestedDialogue(NPCData npc) =>
        Array.Find(_customDialoguesForType, entry => entry.Type == npc.Type)?.Dialogue ?? _defaultNotInterestedDialogue;

    protected override void OnStarted()
    {
        _npcDialogueManager = this.GetAbove<NPCDialogueManager>()!;
        _giftSavedData.OnGiftDone.Subscribe(OnGiftEvent).AddTo(this);
    }

    public sealed record SpecificDialogueForNPCType(NPCType Type, DialogueNodeData Dialogue);
}

/// <summary>A gift receiver with its own reaction dialogue.</summary>
public sealed class NPCItemGiftWithDialogueReceiver : NPCItemGiftReceiver, IWithDialogue
{
    [Authored] private DialogueNodeData _dialogue = null!;

    public DialogueNodeData Dialogue => _dialogue;
}

/// <summary>A quest objective: give an NPC a number of an item.</summary>
public sealed class NPCGiftRelatedQuestObjective : QuestObjectiveByStep
{
    [Authored] private NPCData _npc = null!;
    [Authored] private ItemData _item = null!;
    [Authored] private int _total = 1;
    [Authored] private NPCGiftSaveData _savedData = null!;

    protected override (int Current, int Total) GetCurrentProgress() => (_savedData.GetItemCountGivenToNPC(_item, _npc), _total);
}
