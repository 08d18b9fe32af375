/*
 * Looks up the current floor in an authored table each time a dialogue is requested, so the result
 * follows the floor without a subscription.
 */
using Dialogue;
using Tools;

namespace Floors;

/// <summary>Chooses the dialogue by the lift's current floor.</summary>
public sealed class DialogueSelectorAccordingToCurrentFloor : Component, IDialogueSelector
{
    [Authored] private DialogueNodeData? _defaultDialogue;
    [Authored] private FloorAndDialogue[] _dialogues = [];
    [Authored] private IntReactiveVariable _currentFloor = null!;

    /// <summary>
    /// The first entry for the floor wins. The default serves floors without an entry; an entry
    /// whose dialogue is null gives null, not the default.
    /// </summary>
    public DialogueNodeData? GetDialogue() => Array.Find(_dialogues, entry => entry.Floor == _currentFloor.Value) is { } found ? found.Dialogue : _defaultDialogue;

    public sealed record FloorAndDialogue(int Floor, DialogueNodeData? Dialogue);
}
