using Dialogue;
using Quest;
using Tools2D;

namespace RPG2D;

// Each says the line of its first entry that holds now, and its default line when none does.

/// <summary>Goes by whom a follower follows.</summary>
public sealed class DialogueBasedOnFollowerSelector : Component, IDialogueSelector
{
    [Authored] private DialogueNodeData? _defaultDialogue;
    [Authored] private DialogueBasedOnFollower[] _dialogueBasedOnFollower = [];

    public DialogueNodeData? GetDialogue() =>
        Array.Find(_dialogueBasedOnFollower, static entry => entry.Follower.IsFollowingTarget(entry.Target)) is { } found
            ? found.Dialogue
            : _defaultDialogue;

    public sealed record DialogueBasedOnFollower(TargetFollowWalkerAI Follower, SceneObject Target, DialogueNodeData? Dialogue);
}

/// <summary>Goes by what is done in quests.</summary>
public sealed class DialogueBasedOnQuestObjectiveSelector : Component, IDialogueSelector
{
    [Authored] private DialogueNodeData? _defaultDialogue;
    [Authored] private DialogueBasedOnObjectives[] _dialogueBasedOnObjectives = [];
    [Authored] private QuestSaveDataHolder _questData = null!;

    public DialogueNodeData? GetDialogue() =>
        Array.Find(_dialogueBasedOnObjectives, entry => _questData.IsObjectiveCompleted(entry.Objective)) is { } found
            ? found.Dialogue
            : _defaultDialogue;

    public sealed record DialogueBasedOnObjectives(QuestObjective Objective, DialogueNodeData? Dialogue);
}
