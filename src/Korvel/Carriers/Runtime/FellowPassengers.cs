using RPG2D;

namespace Carriers;

/// <summary>
/// Lets the player speak with the other passengers, whom the player's reach can't notice while their colliders are off. At a
/// disembarkation spot the same control leads ashore.
/// </summary>
public sealed class FellowPassengers : Component
{
    private readonly List<(Interactor Player, NPCInteractable Fellow)> _inReach = [];

    protected override void OnStarted()
    {
        var carrier = this.Get<PassengerCarrier>()!;
        carrier.PlayerAboard
            .CombineLatest(this.Get<DisembarkationSpotSensor>()!.DetectedSpot, static (isAboard, spot) => isAboard && spot == null)
            .Subscribe(canSpeak => PutInReach(canSpeak ? carrier.Passengers : []))
            .AddTo(this);
    }

    private void PutInReach(IReadOnlyCollection<IPassenger> passengers)
    {
        foreach (var (player, fellow) in _inReach)
            player.RemoveCandidate(fellow);
        _inReach.Clear();

        if (passengers.FirstOrDefault(static passenger => passenger.IsPlayer)?.Object.Get<Interactor>() is not { } interactor)
            return;

        foreach (var passenger in passengers)
            if (!passenger.IsPlayer && passenger.Object.GetBelow<NPCInteractable>() is { } fellow)
            {
                _inReach.Add((interactor, fellow));
                interactor.AddCandidate(fellow);
            }
    }
}
