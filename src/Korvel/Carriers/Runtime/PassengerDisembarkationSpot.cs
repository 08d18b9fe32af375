using Tools2D;

namespace Carriers;

/// <summary>Who gets off at a spot, and where they then stand.</summary>
public sealed record PassengerDisembarkInfo(PotentialPassenger Passenger, SceneObject Parent, Vector2 LocalPosition, Direction2D Direction);

/// <summary>An area in which a carrier can be left. Passengers whom it doesn't list stay aboard.</summary>
public sealed class PassengerDisembarkationSpot : Component
{
    [Authored] private PassengerDisembarkInfo[] _passengers = [];

    private readonly Subject<Unit> _onDisembark = new();
    private readonly Subject<PassengerDisembarkInfo> _onPassengerDisembark = new();

    public Observable<Unit> OnDisembark => _onDisembark;

    public Observable<PassengerDisembarkInfo> OnPassengerDisembark => _onPassengerDisembark;

    public void SetPassengers(PassengerDisembarkInfo[] passengers) => _passengers = passengers;

    public void DisembarkAll(PassengerCarrier carrier)
    {
        foreach (var info in _passengers)
            if (carrier.ReleasePassenger(info))
                _onPassengerDisembark.OnNext(info);
        _onDisembark.OnNext(Unit.Default);
    }
}
