/*
 * Runs a chain of one-shot timers in which each timer that elapses starts the next and then fires
 * the triggerables. The pending timer sits in a single slot, so starting another disposes it and
 * two chains can't run side by side. Disabling and muting empty the slot and cancel what the
 * triggerables still have pending.
 */
namespace Tools;

/// <summary>Fires again and again, at even or at random intervals.</summary>
public sealed class IntervalAutoTrigger : BaseTrigger, IMutable
{
    [Authored] private float _intervalInSec = 4;
    [Authored] private float _randomiser;
    [Authored] private bool _startDirectly;

    private readonly SerialDisposable _period = new();

    public bool IsMute { get; private set; }

    public void Mute()
    {
        IsMute = true;
        StopInterval();
    }

    public void Unmute()
    {
        IsMute = false;
        StopInterval();
        StartInterval();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _period.AddTo(this);
    }

    protected override void OnEnabled() => StartInterval();

    protected override void OnDisabled() => StopInterval();

    private void StartInterval()
    {
        StartPeriod();
        if (_startDirectly)
            Trigger();
    }

    private void StartPeriod()
    {
        // Drawn anew for each period: with 4 and a randomiser of 0.5, 2 to 4 is halved and added,
        // giving 5 to 6 seconds.
        var seconds = _intervalInSec + _randomiser * Chance.Between(_intervalInSec / 2, _intervalInSec);
        _period.Disposable = After.Seconds(seconds).Subscribe(this, static (_, trigger) =>
        {
            // The next timer is set before firing, so that a triggerable which mutes or disables
            // this component stops that timer too.
            trigger.StartPeriod();
            trigger.Trigger();
        });
    }

    private void StopInterval()
    {
        _period.Disposable = null;
        Cancel();
    }
}
