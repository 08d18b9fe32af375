using CharacterSkins;
using Dialogue;
using Quest;
using Secrets;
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

/// <summary>Goes by which secrets the player has found.</summary>
public sealed class DialogueBasedOnSecretUnlockedSelector : Component, IDialogueSelector
{
    [Authored] private DialogueNodeData? _defaultDialogue;
    [Authored] private DialogueBasedOnSecret[] _dialoguesBasedOnSecret = [];
    [Authored] private SecretsSavedDataHolder _secretSavedData = null!;

    public DialogueNodeData? GetDialogue() =>
        Array.Find(_dialoguesBasedOnSecret, entry => _secretSavedData.IsSecretFound(entry.Secret)) is { } found
            ? found.Dialogue
            : _defaultDialogue;

    public sealed record DialogueBasedOnSecret(SecretData Secret, DialogueNodeData? Dialogue);
}

/// <summary>Goes by what the player wears, or by what they have earned to wear.</summary>
public sealed class DialogueBasedOnSkinSelector : Component, IDialogueSelector
{
    [Authored] private DialogueNodeData? _defaultDialogue;
    [Authored] private DialogueAndSkins[] _dialogues = [];
    [Authored] private SkinSavedDataHolder _skinSavedData = null!;
    [Authored] private SkinsUnlockedSavedDataHolder _unlockedSkinData = null!;
    [Authored] private bool _wearing = true;

    public DialogueNodeData? GetDialogue() => Array.Find(_dialogues, Matches) is { } found ? found.Dialogue : _defaultDialogue;

    private bool Matches(DialogueAndSkins entry) => entry.All ? Array.TrueForAll(entry.Skins, Has) : Array.Exists(entry.Skins, Has);

    private bool Has(SkinElementData element) => _wearing ? _skinSavedData.IsWearing(element) : _unlockedSkinData.IsUnlocked(element);

    /// <param name="All">One of the things isn't enough.</param>
    public sealed record DialogueAndSkins(SkinElementData[] Skins, DialogueNodeData? Dialogue, bool All = false);
}
