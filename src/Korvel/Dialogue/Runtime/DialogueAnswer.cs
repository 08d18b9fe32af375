using Tools;

namespace Dialogue;

/// <summary>How an answer is judged.</summary>
public enum DialogueAnswerStatus
{
    /// <summary>Nobody judges it.</summary>
    Default = 0,
    Correct = 1,
    Wrong = 2,
}

/// <summary>The way in which a node is answered. Each view of answers knows its own and leaves all others alone.</summary>
public sealed class AnswerType : DataAsset;

/// <summary>One answer of a node, and what is said after it.</summary>
public sealed class DialogueAnswer
{
    [Authored] private DialogueAnswerStatus _status;
    /// <summary>What a button shows, or what the player is expected to give.</summary>
    [Authored] private GameText _text = new();
    /// <summary>Without one the dialogue ends.</summary>
    [Authored] private DialogueNodeData? _dialogue;
    /// <summary>What follows instead when the answer was wrong.</summary>
    [Authored] private Optional<DialogueNodeData?> _secondaryDialogue;
    [Authored] private bool _dontGoToNextDialogue;

    public DialogueAnswerStatus Status => _status;

    /// <summary>True when somebody else decides what happens after the answer.</summary>
    public bool DontGoToNextDialogueNode => _dontGoToNextDialogue;

    public GameText GetGameText() => _text;

    public DialogueNodeData? GetNextDialogue(DialogueAnswerStatus status) =>
        status == DialogueAnswerStatus.Wrong && GetSecondaryDialogue() is { } secondary ? secondary : _dialogue;

    public DialogueNodeData? GetSecondaryDialogue() => _secondaryDialogue.Or(null);
}

/// <summary>Holds the answer that the views at and below its object show.</summary>
public sealed class DialogueAnswerDataContainer : ReactivePropertyDataContainer<DialogueAnswer?>;
