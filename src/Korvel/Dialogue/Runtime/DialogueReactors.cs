using Tools;

namespace Dialogue;

/// <summary>Shows texts when it is triggered.</summary>
public sealed class TextInfoDialogueStarter : Component, ITriggerable
{
    [Authored] private GameText[] _texts = [];

    public void Trigger(SceneObject? source = null) => DialogueManager.Instance.DisplayTextInfo(_texts);
}

/// <summary>Fires after a dialogue has ended on a certain node.</summary>
public abstract class BaseTriggerAfterDialogue : BaseTrigger
{
    [Authored] private float _delaySec;
    [Authored] private ReactiveDialogueNodeDataHolder _lastDialogueNode = null!;

    protected abstract bool IsAwaited(DialogueNodeData? node);

    protected override void OnEnabled()
    {
        if (!HasNoEffect())
            _lastDialogueNode.Property
                .Skip(1)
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

/// <summary>Shows or hides an object once a dialogue has ended on a node, also when that was before the scene opened.</summary>
public sealed class ObjectSpawnerAfterDialogue : Component
{
    [Authored] private ReactiveDialogueNodeDataHolder _lastDialogue = null!;
    [Authored] private DialogueNodeData _trigger = null!;
    [Authored] private SceneObject _object = null!;
    [Authored] private bool _shouldBeActive = true;

    protected override void OnCreated() =>
        _lastDialogue.Property.Where(node => node == _trigger).Subscribe(_ => _object.SetActive(_shouldBeActive)).AddTo(this);
}
