namespace Dialogue;

/// <summary>Chooses the dialogue that a character starts.</summary>
public interface IDialogueSelector
{
    /// <summary>Null if there is no dialogue to start.</summary>
    DialogueNodeData? GetDialogue();
}

/// <summary>An object that has an associated dialogue.</summary>
public interface IWithDialogue
{
    DialogueNodeData? Dialogue { get; }
}

public sealed class SingleDialogueSelector : Component, IDialogueSelector
{
    [Authored] private DialogueNodeData _dialogue = null!;

    public DialogueNodeData GetDialogue() => _dialogue;
}

/// <summary>Chooses the dialogue of the nearest of several positions.</summary>
public sealed class DialogueBasedOnPositionSelector : Component, IDialogueSelector
{
    [Authored] private DialogueBasedOnPosition[] _dialoguesBasedOnPosition = [];

    public DialogueNodeData GetDialogue() =>
        _dialoguesBasedOnPosition.MinBy(entry => Vector2.Distance(entry.Position.Position, Transform.Position))!.Dialogue;

    public sealed record DialogueBasedOnPosition(Transform Position, DialogueNodeData Dialogue);
}
