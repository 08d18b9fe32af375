using Dialogue;
using Tools;

namespace RPG2D;

/// <summary>Starts a fixed dialogue with an NPC when triggered.</summary>
public sealed class NPCDialogueStarter : Component, ITriggerable
{
    [Authored] private DialogueNodeData _dialogue = null!;
    [Authored] private NPCData _npc = null!;

    public void Trigger(SceneObject? source = null) => NPCDialogueManager.Instance.StartDialogueWithNPC(_dialogue, _npc);
}
