using Tools;

namespace Tools2D;

/// <summary>Moves its object to a target's position and makes its character follow that target.</summary>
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
