namespace Dialogue;

/// <summary>Decides what somebody says now.</summary>
public interface IDialogueSelector
{
    /// <summary>None when there is nothing to say.</summary>
    DialogueNodeData? GetDialogue();
}

/// <summary>Something that somebody reacts to with words.</summary>
public interface IWithDialogue
{
    DialogueNodeData? Dialogue { get; }
}

public sealed class SingleDialogueSelector : Component, IDialogueSelector
{
    [Authored] private DialogueNodeData _dialogue = null!;

    public DialogueNodeData GetDialogue() => _dialogue;
}

/// <summary>Says what belongs to the nearest of several places.</summary>
public sealed class DialogueBasedOnPositionSelector : Component, IDialogueSelector
{
    [Authored] private DialogueBasedOnPosition[] _dialoguesBasedOnPosition = [];

    public DialogueNodeData GetDialogue() =>
        _dialoguesBasedOnPosition.MinBy(entry => Vector2.Distance(entry.Position.Position, Transform.Position))!.Dialogue;

    public sealed record DialogueBasedOnPosition(Transform Position, DialogueNodeData Dialogue);
}
