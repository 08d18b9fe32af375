using Tools;

namespace Tools2D;

/// <summary>Makes its character stop following its target.</summary>
public sealed class TargetFollowStopper : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => this.GetAbove<TargetFollowWalkerAI>()?.Stop();
}
