using Dialogue;
using Tools;

namespace RPG2D;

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
