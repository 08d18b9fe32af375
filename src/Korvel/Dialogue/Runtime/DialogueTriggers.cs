/*
 * Turns the end of a dialogue into a trigger: the base class watches the shared end-node variable
 * while enabled, and its subclasses decide through IsAwaited which nodes count.
 */
using Tools;

namespace Dialogue;

/// <summary>Fires after a dialogue has ended on a certain node. A dialogue that the player left early has no effects.</summary>
public abstract class BaseTriggerAfterDialogue : BaseTrigger
{
    [Authored] private float _delaySec;
    [Authored] private ReactiveDialogueNodeDataHolder _lastDialogueNode = null!;

    protected abstract bool IsAwaited(DialogueNodeData? node);

    protected override void OnEnabled()
    {
        // Skip(1) drops the value that the variable already holds on subscription, so an earlier
        // ending does not fire. The cancel check must come before the delay, because a dialogue
        // started during the delay resets LastDialogueCanceled.
        if (!HasNoEffect())
            _lastDialogueNode.Property
                .Skip(1)
                .Where(static _ => DialogueManager.Instance is not { LastDialogueCanceled: true })
                .DelayInSec(_delaySec)
                .Where(IsAwaited)
                .Subscribe(_ => Trigger())
                .AddToEnabled(this);
    }
}

public sealed class TriggerAfterDialogue : BaseTriggerAfterDialogue
{
    [Authored] private DialogueNodeData _trigger = null!;

    public DialogueNodeData DialogueTrigger => _trigger;

    protected override bool IsAwaited(DialogueNodeData? node) => node == _trigger;
}

public sealed class TriggerAfterDialogues : BaseTriggerAfterDialogue
{
    [Authored] private DialogueNodeData[] _triggers = [];

    protected override bool IsAwaited(DialogueNodeData? node) => _triggers.Contains(node);
}
