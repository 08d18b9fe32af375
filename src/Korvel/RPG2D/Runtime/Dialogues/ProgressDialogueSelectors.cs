using CharacterSkins;
using Dialogue;
using Quest;
using Secrets;
using Tools2D;

namespace RPG2D;

// Each selector returns the dialogue of its first entry whose condition is true, otherwise its default dialogue.

/// <summary>Selects by the target that a follower is following.</summary>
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

/// <summary>Selects by completed quest objectives.</summary>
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

/// <summary>Selects by the secrets that the player has found.</summary>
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

/// <summary>Selects by the skin elements that the player wears or has unlocked.</summary>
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

    /// <param name="All">Requires all of the elements rather than any one.</param>
    public sealed record DialogueAndSkins(SkinElementData[] Skins, DialogueNodeData? Dialogue, bool All = false);
}
