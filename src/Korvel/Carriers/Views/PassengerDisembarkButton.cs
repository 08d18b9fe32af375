using UITools;

namespace Carriers;

/// <summary>Disembarks the passengers. It is shown only while the carrier is in a disembarkation spot.</summary>
public sealed class PassengerDisembarkButton : BasicButton
{
    private DisembarkationSpotSensor _sensor = null!;

    public override void ClickAction() => _sensor.DetectedSpot.Value?.DisembarkAll(_sensor.Carrier);

    protected override void OnCreated()
    {
        base.OnCreated();
        _sensor = this.GetAbove<DisembarkationSpotSensor>()!;
        _sensor.DetectedSpot.Subscribe(spot => Object.SetActive(spot != null)).AddTo(this);
    }
}
