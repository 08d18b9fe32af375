using Tools;

namespace Dialogue;

/// <summary>How an answer is judged.</summary>
public enum DialogueAnswerStatus
{
    /// <summary>Neither right nor wrong.</summary>
    Default = 0,
    Correct = 1,
    Wrong = 2,
}

/// <summary>One answer of a node, and what is said after it.</summary>
public sealed class DialogueAnswer
{
    [Authored] private DialogueAnswerStatus _status;
    /// <summary>The button's label, or the input expected from the player.</summary>
    [Authored] private GameText _text = new();
    /// <summary>The next node; null ends the dialogue.</summary>
    [Authored] private DialogueNodeData? _dialogue;
    /// <summary>The next node after a wrong answer.</summary>
    [Authored] private Optional<DialogueNodeData?> _secondaryDialogue;
    [Authored] private bool _dontGoToNextDialogue;

    public DialogueAnswerStatus Status => _status;

    /// <summary>True if other code decides what happens after the answer.</summary>
    public bool DontGoToNextDialogueNode => _dontGoToNextDialogue;

    public GameText GetGameText() => _text;

    public DialogueNodeData? GetNextDialogue(DialogueAnswerStatus status) =>
        status == DialogueAnswerStatus.Wrong && GetSecondaryDialogue() is { } secondary ? secondary : _dialogue;

    public DialogueNodeData? GetSecondaryDialogue() => _secondaryDialogue.Or(null);
}
