/*
 * Brings a list of passengers aboard the carrier above it in the hierarchy. An interaction and a
 * trigger both end in Boarding, which filters the list by activity and distance and moves each
 * remaining passenger over from any carrier they are still on.
 */
using RPG2D;
using Tools;

namespace Carriers;

/// <summary>Boards its passengers onto the parent <see cref="PassengerCarrier"/> when the player interacts with it or it is triggered.</summary>
public sealed class CarrierInteractable : Component, IInteractable, ITriggerable
{
    [Authored] private Sprite? _image;
    [Authored] private bool _impactInteractorDirection = true;
    [Authored] private int _priority;
    [Authored] private PotentialPassenger[] _passengers = [];
    /// <summary>Passengers further away than this don't board; 0 means no limit.</summary>
    [Authored] private float _boardingDistance;

    public Sprite? Image => _image;

    public Color Color => Color.White;

    public int Priority => _priority;

    public bool IsImpactingInteractorDirection => _impactInteractorDirection;

    public void SetPassengers(PotentialPassenger[] passengers) => _passengers = passengers;

    public void Boarding()
    {
        var carrier = this.GetAbove<PassengerCarrier>()!;
        // HandOver runs before AddPassenger and passes on the collider and body states from before
        // the first boarding. Recording them anew would store the colliders as disabled, and they
        // would stay so after leaving.
        foreach (var passenger in _passengers)
            if (IsPassengerAllowedToBoard(passenger) && passenger.CurrentCarrier != carrier)
                carrier.AddPassenger(passenger, passenger.CurrentCarrier?.HandOver(passenger));
    }

    /// <summary>
    /// With a limit of 2, a passenger exactly 2 away still boards. Inactive passengers never do.
    /// </summary>
    public bool IsPassengerAllowedToBoard(PotentialPassenger passenger) => passenger.Object.ActiveInHierarchy
        && (Math.Abs(_boardingDistance) <= 0.0001f || Vector2.Distance(passenger.Transform.Position, Transform.Position) <= _boardingDistance);

    public Observable<Unit> InteractionAction(Interactor interactor)
    {
        Boarding();
        // Boarding is already done here, so the interaction completes at once.
        return Observable.Return(Unit.Default);
    }

    public void PreInteractionAction(Interactor interactor) { }

    public void CancelInteraction() { }

    public void Trigger(SceneObject? source = null) => Boarding();

    public bool HasNoEffect() => _passengers.Length == 0;
}
