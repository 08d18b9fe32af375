namespace Tools2D;

/// <summary>Hides its object while the character is following a target.</summary>
public sealed class ObjectDisablerDuringFollow : Component
{
    protected override void OnStarted() =>
        this.GetAbove<TargetFollowWalkerAI>()!.IsFollowingProperty.Subscribe(isFollowing => Object.SetActive(!isFollowing)).AddTo(this);
}
