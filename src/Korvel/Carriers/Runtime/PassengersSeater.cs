namespace Carriers;

/// <summary>Moves the passengers of the parent carrier to their seats.</summary>
public sealed class PassengersSeater : Component
{
    /// <summary>Indexed by the passenger's seat index.</summary>
    [Authored] private PassengerSeat[] _seats = [];

    public void PutPassengerOnSeat(IPassenger passenger) => _seats[passenger.SeatIndex].SeatOn(passenger);

    protected override void OnEnabled()
    {
        var passengers = this.GetAbove<PassengerCarrier>()!.Passengers;
        foreach (var passenger in passengers)
            PutPassengerOnSeat(passenger);
        passengers.Added.Subscribe(added => PutPassengerOnSeat(added.Value)).AddToEnabled(this);
    }
}
