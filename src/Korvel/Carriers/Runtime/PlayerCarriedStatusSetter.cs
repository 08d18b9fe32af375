using RPG2D;

namespace Carriers;

/// <summary>Saves whether the player rides the carrier above it. It never clears the key of another carrier.</summary>
public sealed class PlayerCarriedStatusSetter : Component
{
    [Authored] private PassengerCarrierSavedDataHolder _carrierSavedData = null!;

    protected override void OnCreated()
    {
        // The key with which the scene opens belongs to CarrierSpawnerFromSavedData.
        var carrier = this.GetAbove<PassengerCarrier>()!;
        carrier.Passengers.ReactiveCount.Skip(1).OncePerFrame().Subscribe(_ => Save(carrier)).AddTo(this);
    }

    private void Save(PassengerCarrier carrier)
    {
        if (!_carrierSavedData.IsInitialized() || (!carrier.ContainsPlayer() && _carrierSavedData.CarrierKey != carrier.Key))
            return;

        // A position on land with the key of a boat would put the boat on land.
        Scenes.Find<PlayerPositionSaver>()?.SavePosition();
        _carrierSavedData.SetCarrier(carrier.ContainsPlayer() ? carrier.Key : "");
    }
}
