namespace Carriers;

/// <summary>A vehicle that takes characters aboard. Their colliders and bodies are disabled until they leave it.</summary>
public sealed class PassengerCarrier : Component
{
    [Authored] private string _key = "";

    private readonly ReactiveList<IPassenger> _passengers = [];
    private readonly Dictionary<IPassenger, PassengerBoardedInfo> _passengersBoardedInfo = [];

    /// <summary>Identifies the carrier in the save slot.</summary>
    public string Key
    {
        get => _key;
        set => _key = value;
    }

    public ReadOnlyReactiveList<IPassenger> Passengers => _passengers;

    /// <summary>Emits whether the player is aboard: initially, and at the end of each frame in which the passengers changed.</summary>
    public Observable<bool> PlayerAboard => _passengers.ReactiveCount.OncePerFrame().Select(_ => ContainsPlayer());

    /// <param name="boardedInfo">The state recorded by the previous carrier, if the passenger is transferred from one.</param>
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

    /// <summary>Removes a passenger for transfer to another carrier, and returns the state recorded at boarding.</summary>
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

    /// <summary>The state of a passenger's colliders and body before boarding.</summary>
    public sealed class PassengerBoardedInfo(SceneObject passenger)
    {
        public IReadOnlyDictionary<Collider, bool> ColliderInitStates { get; } =
            passenger.GetAllBelow<Collider>(includeInactive: true).ToDictionary(static collider => collider, static collider => collider.Enabled);

        public bool IsRigibodyActive { get; } = passenger.Get<Body>() is { IsSimulated: true };
    }
}
