namespace Carriers;

/// <summary>Tracks which <see cref="PassengerDisembarkationSpot"/> its carrier is in.</summary>
public sealed class DisembarkationSpotSensor : Component
{
    private readonly ReactiveValue<PassengerDisembarkationSpot?> _detectedSpot = new();

    public PassengerCarrier Carrier => this.Get<PassengerCarrier>()!;

    public ReadOnlyReactiveValue<PassengerDisembarkationSpot?> DetectedSpot => _detectedSpot;

    protected override void OnContactEntered(Contact contact)
    {
        if (contact.Own.IsTrigger && contact.Other.Get<PassengerDisembarkationSpot>() is { } spot)
            _detectedSpot.Value = spot;
    }

    protected override void OnContactExited(Contact contact)
    {
        if (contact.Own.IsTrigger && contact.Other.Object == _detectedSpot.Value?.Object)
            _detectedSpot.Value = null;
    }
}
