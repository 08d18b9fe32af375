/*
 * Returns the same authored node on every call, whatever the circumstances.
 */
namespace Dialogue;

public sealed class SingleDialogueSelector : Component, IDialogueSelector
{
    [Authored] private DialogueNodeData _dialogue = null!;

    public DialogueNodeData GetDialogue() => _dialogue;
}
