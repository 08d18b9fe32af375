/*
 * Makes a passenger a child of the seat before zeroing their local position, so that they sit
 * exactly on it and move along with it.
 */
namespace Carriers;

/// <summary>Where one passenger sits.</summary>
public sealed class PassengerSeat : Component
{
    [Authored] private SortingLayer _layer = SortingLayer.World;

    public void SeatOn(IPassenger passenger)
    {
        passenger.Object.SetParent(Object);
        (passenger.Object.Transform.LocalPosition, passenger.Object.Transform.Depth) = (Vector2.Zero, 0);
        passenger.SetSortingLayer(_layer);
    }
}
