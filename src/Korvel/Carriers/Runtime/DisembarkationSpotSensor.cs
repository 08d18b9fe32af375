namespace Carriers;

/// <summary>Tracks which <see cref="PassengerDisembarkationSpot"/> its carrier is in.</summary>
public sealed class DisembarkationSpotSensor : Component
{
    private readonly ReactiveValue<PassengerDisembarkationSpot?> _detectedSpot = new();

    public PassengerCarrier Carrier => this.Get<PassengerCarrier>()!;

    public ReadOnlyReactiveValue<PassengerDisembarkationSpot?> DetectedSpot => _detectedSpot;

    protected override void OnContactEntered(Contact contact)
    {
        if (IsOwn(contact) && contact.Other.Get<PassengerDisembarkationSpot>() is { } spot)
            _detectedSpot.Value = spot;
    }

    protected override void OnContactExited(Contact contact)
    {
        if (IsOwn(contact) && contact.Other.Object == _detectedSpot.Value?.Object)
            _detectedSpot.Value = null;
    }

    /// <summary>Passengers sit below the carrier, so contacts of their colliders arrive here as well.</summary>
    private bool IsOwn(Contact contact) => contact.Own.IsTrigger && contact.Own.Object == Object;
}
