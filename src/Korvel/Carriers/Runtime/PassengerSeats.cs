/*
 * Places the passengers of a carrier and keeps them facing its way. PassengersSeater picks a
 * PassengerSeat by the passenger's index, and the seat takes the passenger as its child.
 * PassengersDirectionSetter works independently of the seats and reads the carrier and its
 * direction from its own object.
 */
using Tools2D;

namespace Carriers;

/// <summary>Where one passenger sits.</summary>
public sealed class PassengerSeat : Component
{
    [Authored] private SortingLayer _layer = SortingLayer.World;

    public void SeatOn(IPassenger passenger)
    {
        // The parent must be set first, because the position that follows is relative to it.
        passenger.Object.SetParent(Object);
        (passenger.Object.Transform.LocalPosition, passenger.Object.Transform.Depth) = (Vector2.Zero, 0);
        passenger.SetSortingLayer(_layer);
    }
}

/// <summary>Moves the passengers of the parent carrier to their seats.</summary>
public sealed class PassengersSeater : Component
{
    /// <summary>Indexed by the passenger's seat index.</summary>
    [Authored] private PassengerSeat[] _seats = [];

    /// <summary>
    /// An index outside the array throws, so there must be a seat for each index in use.
    /// </summary>
    public void PutPassengerOnSeat(IPassenger passenger) => _seats[passenger.SeatIndex].SeatOn(passenger);

    protected override void OnEnabled()
    {
        var passengers = this.GetAbove<PassengerCarrier>()!.Passengers;
        // Added reports only later arrivals, so those already aboard are seated here.
        foreach (var passenger in passengers)
            PutPassengerOnSeat(passenger);
        passengers.Added.Subscribe(added => PutPassengerOnSeat(added.Value)).AddToEnabled(this);
    }
}

/// <summary>Turns all passengers in the direction their carrier faces.</summary>
public sealed class PassengersDirectionSetter : Component
{
    protected override void OnStarted()
    {
        var (carrier, facing) = (this.Get<PassengerCarrier>()!, this.Get<DirectionDataContainer>()!);
        carrier.Passengers.ReactiveCount
            .CombineLatest(facing.DirectionProperty, static (_, direction) => direction)
            .OncePerFrame()
            .Subscribe(direction =>
            {
                foreach (var passenger in carrier.Passengers)
                    passenger.DirectionData?.SetDirection(direction);
            })
            .AddTo(this);
    }
}
