using Tools2D;

namespace Carriers;

/// <summary>A passenger who disembarks at a spot, with the position and direction they are given.</summary>
public sealed record PassengerDisembarkInfo(PotentialPassenger Passenger, SceneObject Parent, Vector2 LocalPosition, Direction2D Direction);

/// <summary>An area in which passengers can leave a carrier. Passengers not in its list stay aboard.</summary>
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
