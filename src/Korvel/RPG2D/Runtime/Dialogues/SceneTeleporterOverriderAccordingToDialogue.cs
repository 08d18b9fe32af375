/*
 * Redirects a teleporter to the scene and spawn point paired with the node that a dialogue ended
 * on. It listens only while enabled, and a node without an entry leaves the teleporter as it was.
 */
using Dialogue;
using SceneTools;
using Tools;

namespace RPG2D;

/// <summary>Changes a teleporter's destination according to the node on which a dialogue ended.</summary>
public sealed class SceneTeleporterOverriderAccordingToDialogue : Component
{
    [Authored] private SceneTeleporter _sceneTeleporter = null!;
    [Authored] private DialogueAndScene[] _dialogues = [];
    [Authored] private ReactiveDialogueNodeDataHolder _lastDialogueNode = null!;

    protected override void OnCreated()
    {
        if (_dialogues.IsNullOrEmpty())
            Destroy();
    }

    /// <summary>
    /// Skips the value already held at subscription, so an earlier dialogue's node doesn't redirect
    /// the teleporter on enabling.
    /// </summary>
    protected override void OnEnabled() => _lastDialogueNode.Property.Skip(1).Subscribe(Override).AddToEnabled(this);

    private void Override(DialogueNodeData? node)
    {
        // The first matching entry wins, and one without a spawn point passes NoValue.
        if (node != null && Array.Find(_dialogues, entry => entry.Dialogue == node) is { } found)
            _sceneTeleporter.OverrideScene(found.Scene, found.SpawnPoint?.SpawnPointValue ?? SpawnPointVariable.NoValue);
    }

    public sealed record DialogueAndScene(SceneReferenceHolder Scene, DialogueNodeData Dialogue, SpawnPoint? SpawnPoint = null);
}
