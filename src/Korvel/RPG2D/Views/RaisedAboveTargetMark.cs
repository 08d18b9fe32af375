namespace RPG2D;

/// <summary>Raises its object while the parent interactable is the target, to make room for the target indicator.</summary>
public sealed class RaisedAboveTargetMark : Component
{
    [Authored] private InteractorTargetReactiveVariable _target = null!;
    /// <summary>In units of the scene.</summary>
    [Authored] private float _distance = 1.25f;

    protected override void OnStarted()
    {
        var (owner, home) = (this.GetAbove<IInteractable>(), Transform.LocalPosition);
        _target.CurrentTarget.Subscribe(target => Transform.LocalPosition = home + new Vector2(0, target != null && target == owner ? _distance : 0)).AddTo(this);
    }
}
