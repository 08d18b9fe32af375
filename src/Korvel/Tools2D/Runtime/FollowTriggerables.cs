using Tools;

namespace Tools2D;

/// <summary>Puts its character beside another one, whom it follows from then on.</summary>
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

/// <summary>Has its character follow nobody any more.</summary>
public sealed class TargetFollowStopper : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => this.GetAbove<TargetFollowWalkerAI>()?.Stop();
}

/// <summary>Hides its object while the character follows somebody.</summary>
public sealed class ObjectDisablerDuringFollow : Component
{
    protected override void OnStarted() =>
        this.GetAbove<TargetFollowWalkerAI>()!.IsFollowingProperty.Subscribe(isFollowing => Object.SetActive(!isFollowing)).AddTo(this);
}
