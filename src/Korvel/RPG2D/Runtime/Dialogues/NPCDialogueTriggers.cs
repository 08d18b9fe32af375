using Dialogue;
using SceneTools;
using Tools;

namespace RPG2D;

/// <summary>Starts a fixed dialogue with an NPC when triggered.</summary>
public sealed class NPCDialogueStarter : Component, ITriggerable
{
    [Authored] private DialogueNodeData _dialogue = null!;
    [Authored] private NPCData _npc = null!;

    public void Trigger(SceneObject? source = null) => NPCDialogueManager.Instance.StartDialogueWithNPC(_dialogue, _npc);
}

/// <summary>Fires when a dialogue with an NPC starts.</summary>
public sealed class TriggerOnNPCDialogueStarted : BaseTrigger
{
    [Authored] private NPCData _npc = null!;

    protected override void OnStarted() =>
        NPCDialogueManager.OnDialogueStarted.Where(started => started.Npc == _npc).Subscribe(_ => Trigger()).AddTo(this);
}

/// <summary>Fires after each dialogue with an NPC, cancelled or not.</summary>
public sealed class TriggerOnNPCAnyDialogueCompleted : BaseTrigger
{
    [Authored] private NPCData _npc = null!;

    protected override void OnStarted() =>
        NPCDialogueManager.OnDialogueFinished.Where(finished => finished.Npc == _npc).Subscribe(_ => Trigger()).AddTo(this);
}

/// <summary>Fires after a dialogue with an NPC ends on a given node.</summary>
public sealed class TriggerOnNPCDialogueCompleted : BaseTrigger
{
    [Authored] private NPCData _npc = null!;
    [Authored] private DialogueNodeData _dialogue = null!;
    [Authored] private ReactiveDialogueNodeDataHolder _endDialogueData = null!;
    [Authored] private bool _onlyIfCanceled;
    [Authored] private float _delaySec;

    protected override void OnStarted() => NPCDialogueManager.OnDialogueFinished
        .Where(finished => finished.Npc == _npc && (finished.Canceled || !_onlyIfCanceled))
        .DelayFrames(1)
        .Where(_ => _endDialogueData.Value == _dialogue)
        .DelayInSec(_delaySec)
        .Subscribe(_ => Trigger())
        .AddTo(this);
}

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

    protected override void OnEnabled() => _lastDialogueNode.Property.Skip(1).Subscribe(Override).AddToEnabled(this);

    private void Override(DialogueNodeData? node)
    {
        if (node != null && Array.Find(_dialogues, entry => entry.Dialogue == node) is { } found)
            _sceneTeleporter.OverrideScene(found.Scene, found.SpawnPoint?.SpawnPointValue ?? SpawnPointVariable.NoValue);
    }

    public sealed record DialogueAndScene(SceneReferenceHolder Scene, DialogueNodeData Dialogue, SpawnPoint? SpawnPoint = null);
}

/// <summary>Makes the player's character the speaker of info texts, such as signs.</summary>
public sealed class TextInfoFakeNPCSetter : Component
{
    [Authored] private NPCData _playerNPC = null!;

    protected override void OnStarted()
    {
        var (speaker, dialogues) = (this.Get<NPCReactiveDataContainer>()!, this.Get<DialogueManager>()!);
        dialogues.OnInfoDialogueStarted.Subscribe(_ => speaker.SetValue(_playerNPC)).AddTo(this);
        dialogues.OnInfoDialogueFinished.Where(_ => speaker.Value == _playerNPC).Subscribe(_ => speaker.SetValue(null)).AddTo(this);
    }
}
