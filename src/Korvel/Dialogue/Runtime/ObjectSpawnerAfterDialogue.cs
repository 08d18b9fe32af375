namespace Dialogue;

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
