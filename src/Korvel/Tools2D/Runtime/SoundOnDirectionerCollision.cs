/*
 * Compares the contact point with the character's direction, so that only a hit ahead of a moving
 * character sounds.
 */
using Tools;

namespace Tools2D;

/// <summary>Plays a sound when a character walks into something, but not when it slides along it.</summary>
public sealed class SoundOnDirectionerCollision : Component
{
    [Authored] private GameSound _collisionSound = null!;

    private DirectionDataContainer _directionData = null!;
    private AudioSource _audioSource = null!;
    private Vector2 _colliderOffset;

    protected override void OnCreated()
    {
        _directionData = this.GetAbove<DirectionDataContainer>()!;
        _audioSource = this.GetAbove<AudioSource>()!;
        _colliderOffset = this.Get<Collider>()!.Offset;
    }

    protected override void OnContactEntered(Contact contact)
    {
        // Triggers don't block the way, and a source that is still playing, whatever the sound,
        // isn't interrupted.
        if (contact.IsTrigger || _audioSource.IsPlaying || !_directionData.IsMoving.Value)
            return;
        // Measured from the collider's centre, which may lie away from the object's origin.
        if (_directionData.CurrentDirection.IsFacing(Transform.Position + _colliderOffset, contact.Point))
            _audioSource.PlayGameSound(_collisionSound, stopCurrent: true);
    }
}
