/*
 * Pauses the walker AI above it when the passenger above it boards, and resumes it when they get
 * off.
 */
using Tools2D;

namespace Carriers;

/// <summary>Keeps a follower from walking while they are aboard.</summary>
public sealed class FollowMuterInsideCarrier : Component
{
    protected override void OnStarted()
    {
        var (passenger, follower) = (this.GetAbove<PotentialPassenger>()!, this.GetAbove<TargetFollowWalkerAI>()!);
        passenger.OnBoardEvent.Subscribe(_ => follower.PauseFollowing()).AddTo(this);
        passenger.OnUnBoardEvent.Subscribe(_ => follower.ResumeFollowing()).AddTo(this);
    }
}
