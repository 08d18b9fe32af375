namespace Dialogue;

/// <summary>Chooses the dialogue that a character starts.</summary>
public interface IDialogueSelector
{
    /// <summary>Null if there is no dialogue to start.</summary>
    DialogueNodeData? GetDialogue();
}
