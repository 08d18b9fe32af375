using Tools;

namespace Carriers;

/// <summary>Fires when a certain passenger boards a carrier.</summary>
public sealed class TriggerAfterPassengerBoardInCarrier : BaseTrigger
{
    [Authored] private PassengerCarrier _carrier = null!;
    [Authored] private PotentialPassenger? _passenger;

    protected override void OnStarted()
    {
        if (!HasNoEffect())
            _carrier.Passengers.Added.Where(added => added.Value == _passenger).Subscribe(_ => Trigger()).AddTo(this);
    }
}

/// <summary>Fires when a certain passenger leaves a carrier, wherever that is.</summary>
public sealed class TriggerAfterPassengerDisembarkFromCarrier : BaseTrigger
{
    [Authored] private PassengerCarrier _carrier = null!;
    [Authored] private PotentialPassenger _passenger = null!;

    protected override void OnStarted()
    {
        if (!HasNoEffect())
            _carrier.Passengers.Removed.Where(removed => removed.Value.Object == _passenger.Object).Subscribe(_ => Trigger()).AddTo(this);
    }
}

/// <summary>Fires when a certain passenger gets off at a spot.</summary>
public sealed class TriggerAfterPassengerDisembark : BaseTrigger
{
    [Authored] private PassengerDisembarkationSpot _disembarkationSpot = null!;
    [Authored] private PotentialPassenger _passenger = null!;

    protected override void OnStarted()
    {
        if (!HasNoEffect())
            _disembarkationSpot.OnPassengerDisembark.Where(info => info.Passenger == _passenger).Subscribe(_ => Trigger()).AddTo(this);
    }
}
