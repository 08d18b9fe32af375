/*
 * Ends a spin either on the spot or, if a destination is set, after walking the character there.
 * Walkers that aren't spinning pass unaffected.
 */
using Tools;

namespace Tools2D;

/// <summary>A tile that stops a spinning walker.</summary>
public sealed class SpinnerStopper : Component, ITriggerable
{
    [Authored] private Optional<Transform> _destination;
    [Authored] private bool _enableColliderAfterSpin = true;

    public void Trigger(SceneObject? source = null)
    {
        if (source?.GetAbove<DirectionDataContainer>() is not { IsSpinning.Value: true } spinning)
            return;

        var walker = spinning.Get<WalkManager>();
        if (_destination.Enabled && walker != null)
        {
            // The new destination replaces the endless one. The ratio keeps the pace on normal
            // ground: 15 / 10 gives a factor of 1.5. The spin ends even if this walk is stopped
            // early.
            walker.WalkTo(_destination.Value.Position, walker.CurrentSpeed / walker.DefaultSpeed).Subscribe(_ => StopSpin(spinning)).AddTo(this);
            return;
        }

        walker?.Stop();
        StopSpin(spinning);
    }

    private void StopSpin(DirectionDataContainer spinning)
    {
        spinning.SetIsSpinning(false);
        if (spinning.Get<Collider>() is { } collider)
            collider.IsTrigger = !_enableColliderAfterSpin;
    }
}
