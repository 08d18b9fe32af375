/*
 * Starts the authored dialogue through the shared manager once the component starts, passing on
 * the portrait, which may be null, and the speaker.
 */
using Dialogue;
using Tools;

/// <summary>Speaks when the scene opens.</summary>
public sealed class DialogueSample : Component
{
    [Authored] private DialogueNodeData _dialogue = null!;
    [Authored] private Sprite? _portrait;
    [Authored] private GameText _speaker = new();

    protected override void OnStarted() =>
        DialogueManager.Instance.StartInteractiveDialogueObservable(_dialogue, _portrait, _speaker);
}
