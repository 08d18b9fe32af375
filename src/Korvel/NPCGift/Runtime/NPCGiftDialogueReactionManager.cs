using Dialogue;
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
