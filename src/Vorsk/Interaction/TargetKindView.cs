using Carriers;
using RPG2D;

/// <summary>Shows the action for the current interaction target: talk for characters, board for boats, look for everything else.</summary>
public sealed class TargetKindView : Component
{
    [Authored] private InteractorTargetReactiveVariable _target = null!;
    [Authored] private SceneObject _talk = null!;
    [Authored] private SceneObject _board = null!;
    [Authored] private SceneObject _look = null!;

    protected override void OnCreated() => _target.CurrentTarget.Where(static target => target != null).Subscribe(Refresh).AddTo(this);

    private void Refresh(IInteractable? target)
    {
        _talk.SetActive(target is NPCInteractable);
        _board.SetActive(target is CarrierInteractable);
        _look.SetActive(target is not (NPCInteractable or CarrierInteractable));
    }
}
