/*
 * Is the contract through which a carrier and its helpers seat, turn, board and release a
 * character.
 */
using Tools2D;

namespace Carriers;

/// <summary>A character that can board a <see cref="PassengerCarrier"/>.</summary>
public interface IPassenger
{
    SceneObject Object { get; }

    int SeatIndex { get; }

    DirectionDataContainer? DirectionData { get; }

    bool IsPlayer { get; }

    void SetSortingLayer(SortingLayer layer);

    void RestoreDefaultSortingLayer();

    /// <summary>
    /// Called when the passenger is already in the carrier's list, but before their colliders and
    /// body are switched off.
    /// </summary>
    void Board(PassengerCarrier carrier);

    void Unboard(PassengerCarrier carrier);
}
