using RPG2D;

namespace Carriers;

/// <summary>Saves whether the player rides the parent carrier. It never clears the key of another carrier.</summary>
public sealed class PlayerCarriedStatusSetter : Component
{
    [Authored] private PassengerCarrierSavedDataHolder _carrierSavedData = null!;

    protected override void OnCreated()
    {
        // Skip the initial value: CarrierSpawnerFromSavedData still needs the saved key.
        var carrier = this.GetAbove<PassengerCarrier>()!;
        carrier.Passengers.ReactiveCount.Skip(1).OncePerFrame().Subscribe(_ => Save(carrier)).AddTo(this);
    }

    private void Save(PassengerCarrier carrier)
    {
        if (!_carrierSavedData.IsInitialized() || (!carrier.ContainsPlayer() && _carrierSavedData.CarrierKey != carrier.Key))
            return;

        // Save the position too: an old position on land with a boat's key would spawn the boat on land.
        Scenes.Find<PlayerPositionSaver>()?.SavePosition();
        _carrierSavedData.SetCarrier(carrier.ContainsPlayer() ? carrier.Key : "");
    }
}
