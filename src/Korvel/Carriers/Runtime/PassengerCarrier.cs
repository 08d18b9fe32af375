namespace Carriers;

/// <summary>A vehicle that takes characters aboard. Their colliders and bodies rest until they leave it.</summary>
public sealed class PassengerCarrier : Component
{
    [Authored] private string _key = "";

    private readonly ReactiveList<IPassenger> _passengers = [];
    private readonly Dictionary<IPassenger, PassengerBoardedInfo> _passengersBoardedInfo = [];

    /// <summary>What the save slot remembers of the carrier that the player rides.</summary>
    public string Key
    {
        get => _key;
        set => _key = value;
    }

    public ReadOnlyReactiveList<IPassenger> Passengers => _passengers;

    /// <summary>Whether the player is aboard: now, and at the end of each frame in which somebody came or left.</summary>
    public Observable<bool> PlayerAboard => _passengers.ReactiveCount.OncePerFrame().Select(_ => ContainsPlayer());

    /// <param name="boardedInfo">What another carrier has recorded, if the passenger comes from one.</param>
    public void AddPassenger(IPassenger passenger, PassengerBoardedInfo? boardedInfo)
    {
        if (ContainsPassenger(passenger))
            return;

        _passengers.Add(passenger);
        _passengersBoardedInfo[passenger] = boardedInfo ?? new PassengerBoardedInfo(passenger.Object);
        passenger.Board(this);
        AttachPassenger(passenger);
    }

    /// <summary>False when the passenger is not aboard.</summary>
    public bool ReleasePassenger(PassengerDisembarkInfo info)
    {
        var passenger = info.Passenger;
        if (!_passengers.Remove(passenger))
            return false;

        passenger.Object.SetParent(info.Parent);
        (passenger.Transform.LocalPosition, passenger.Transform.Depth) = (info.LocalPosition, 0);
        passenger.RestoreDefaultSortingLayer();
        passenger.DirectionData?.SetDirection(info.Direction);
        LetPassengerFree(passenger);
        passenger.Unboard(this);
        return true;
    }

    /// <summary>Gives a passenger up to another carrier, with what was recorded when they boarded.</summary>
    public PassengerBoardedInfo? HandOver(IPassenger passenger)
    {
        _passengers.Remove(passenger);
        _passengersBoardedInfo.Remove(passenger, out var info);
        return info;
    }

    public bool ContainsPassenger(IPassenger passenger) => _passengers.Any(other => other.Object == passenger.Object);

    public bool ContainsPlayer() => _passengers.Any(static passenger => passenger.IsPlayer);

    public PassengerBoardedInfo? GetBoardedInfo(IPassenger passenger) => _passengersBoardedInfo.GetValueOrDefault(passenger);

    public static void AttachPassenger(IPassenger passenger)
    {
        foreach (var collider in passenger.Object.GetAllBelow<Collider>())
            collider.Enabled = false;
        if (passenger.Object.Get<Body>() is { } body)
            body.IsSimulated = false;
    }

    public void LetPassengerFree(IPassenger passenger)
    {
        if (!_passengersBoardedInfo.Remove(passenger, out var info))
            return;

        foreach (var (collider, wasEnabled) in info.ColliderInitStates)
            collider.Enabled = wasEnabled;
        if (passenger.Object.Get<Body>() is { } body)
            body.IsSimulated = info.IsRigibodyActive;
    }

    /// <summary>The colliders and the body of a passenger, as they were before boarding.</summary>
    public sealed class PassengerBoardedInfo(SceneObject passenger)
    {
        public IReadOnlyDictionary<Collider, bool> ColliderInitStates { get; } =
            passenger.GetAllBelow<Collider>(includeInactive: true).ToDictionary(static collider => collider, static collider => collider.Enabled);

        public bool IsRigibodyActive { get; } = passenger.Get<Body>() is { IsSimulated: true };
    }
}
