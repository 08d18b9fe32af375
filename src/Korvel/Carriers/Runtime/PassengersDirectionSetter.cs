/*
 * Copies the carrier's direction to its passengers, at most once per frame, whenever the direction
 * or the number of passengers changes.
 */
using Tools2D;

namespace Carriers;

/// <summary>Turns all passengers in the direction their carrier faces.</summary>
public sealed class PassengersDirectionSetter : Component
{
    protected override void OnStarted()
    {
        var (carrier, facing) = (this.Get<PassengerCarrier>()!, this.Get<DirectionDataContainer>()!);
        // The count serves only as a signal: it gets a newcomer turned even if the carrier keeps
        // its direction.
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
