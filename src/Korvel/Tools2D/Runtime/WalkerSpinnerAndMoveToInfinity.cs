/*
 * Marks the walker as spinning, which is what a SpinnerStopper checks, then walks it to the centre
 * unless that is turned off, and from there endlessly onwards. The direction comes from the tile's
 * own DirectionDataContainer, not from the walker's.
 */
using Tools;

namespace Tools2D;

/// <summary>A tile that spins a walker and sends it in the tile's direction until it reaches a <see cref="SpinnerStopper"/>.</summary>
public sealed class WalkerSpinnerAndMoveToInfinity : Component, ITriggerable
{
    [Authored] private float _speedFactor = 1;
    [Authored] private Optional<GameSound> _sound;
    [Authored] private Transform _spinCenterPosition = null!;
    [Authored] private bool _disableColliderDuringSpin = true;
    [Authored] private bool _dontForcePositionToCenter;

    private DirectionDataContainer _directionData = null!;
    private AudioSource? _audioSource;
    /// <summary>
    /// True while a walker is on its way to the centre; further triggers are ignored until then.
    /// </summary>
    private bool _isUsed;

    public void Trigger(SceneObject? source = null)
    {
        if (_isUsed || source?.GetAbove<WalkManager>() is not { } walker)
            return;

        walker.Get<DirectionDataContainer>()?.SetIsSpinning(true);
        if (_sound.Enabled)
            _audioSource?.PlayGameSound(_sound.Value, stopCurrent: true);
        if (walker.Get<ClickToMoveController>() is { IsMoving: true } tapped)
            tapped.Cancel();
        if (walker.Get<Collider>() is { } collider)
            collider.IsTrigger = _disableColliderDuringSpin;

        // Must be set before WalkTo: a walker already at the centre completes at once, and
        // MoveTargetToInfinity then clears the flag. Set afterwards, it would stay true and block
        // the tile.
        _isUsed = true;
        if (_dontForcePositionToCenter)
            MoveTargetToInfinity(walker);
        else
            walker.WalkTo(_spinCenterPosition.Position, _speedFactor).Subscribe(_ => MoveTargetToInfinity(walker)).AddTo(this);
    }

    protected override void OnCreated()
    {
        _directionData = this.Get<DirectionDataContainer>()!;
        if (_sound.Enabled)
            _audioSource = this.GetAbove<AudioSource>();
    }

    private void MoveTargetToInfinity(WalkManager walker)
    {
        // Frees the tile for the next walker as soon as this one is sent off.
        _isUsed = false;
        walker.WalkTo(_directionData.CurrentDirection, _speedFactor);
    }
}
