using Tools;

namespace Tools2D;

/// <summary>Places its character next to a target and makes it follow that target.</summary>
public sealed class TargetFollower : Component, ITriggerable
{
    [Authored] private SceneObject? _target;
    [Authored] private Optional<TargetFollowWalkerAI> _ai;

    private TargetFollowWalkerAI? Ai => _ai.Enabled ? _ai.Value : this.GetAbove<TargetFollowWalkerAI>();

    public void Trigger(SceneObject? source = null)
    {
        if (!_target.Exists() || Ai is not { } ai)
            return;

        Transform.Position = _target.Transform.Position;
        ai.FollowTarget(_target);
    }

    public void Cancel() => Ai?.Stop();

    public bool HasNoEffect() => !_target.Exists();
}

/// <summary>Makes its character stop following its target.</summary>
public sealed class TargetFollowStopper : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => this.GetAbove<TargetFollowWalkerAI>()?.Stop();
}

/// <summary>Hides its object while the character is following a target.</summary>
public sealed class ObjectDisablerDuringFollow : Component
{
    protected override void OnStarted() =>
        this.GetAbove<TargetFollowWalkerAI>()!.IsFollowingProperty.Subscribe(isFollowing => Object.SetActive(!isFollowing)).AddTo(this);
}
