/*
 * Plays one sound through the AudioSource on the same object when a passenger whose IsPlayer is
 * true enters or leaves the Passengers collection of the carrier above; others make no sound.
 */
using Tools;

namespace Carriers;

/// <summary>Makes a sound when the player boards or leaves.</summary>
public sealed class PlayerCarrierSoundHandler : Component
{
    [Authored] private GameSound _embarkSound = null!;

    protected override void OnCreated()
    {
        var (passengers, source) = (this.GetAbove<PassengerCarrier>()!.Passengers, this.Get<AudioSource>()!);
        passengers.Added.Merge(passengers.Removed)
            .Where(static passenger => passenger.Value.IsPlayer)
            .Subscribe(_ => source.PlayGameSound(_embarkSound, stopCurrent: true))
            .AddTo(this);
    }
}
