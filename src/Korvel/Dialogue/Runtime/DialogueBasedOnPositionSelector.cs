/*
 * Measures the distance from this object to each authored position anew on every call, so the
 * chosen dialogue can change as either moves.
 */
namespace Dialogue;

/// <summary>Chooses the dialogue of the nearest of several positions.</summary>
public sealed class DialogueBasedOnPositionSelector : Component, IDialogueSelector
{
    [Authored] private DialogueBasedOnPosition[] _dialoguesBasedOnPosition = [];

    /// <summary>
    /// When two entries are equally near, MinBy keeps the earlier one.
    /// </summary>
    public DialogueNodeData GetDialogue() =>
        _dialoguesBasedOnPosition.MinBy(entry => Vector2.Distance(entry.Position.Position, Transform.Position))!.Dialogue;

    public sealed record DialogueBasedOnPosition(Transform Position, DialogueNodeData Dialogue);
}
