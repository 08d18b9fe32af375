using Dialogue;

namespace NPCGift;

/// <summary>A gift receiver with its own reaction dialogue.</summary>
public sealed class NPCItemGiftWithDialogueReceiver : NPCItemGiftReceiver, IWithDialogue
{
    [Authored] private DialogueNodeData _dialogue = null!;

    public DialogueNodeData Dialogue => _dialogue;
}
