/*
 * Triggers from OnStarted, at once if the delay is zero or negative, otherwise after that many
 * seconds.
 */
namespace Tools;

public sealed class TriggerOnStart : BaseTrigger
{
    [Authored] private float _delaySec;

    protected override void OnStarted()
    {
        if (_delaySec > 0)
            After.Seconds(_delaySec).Subscribe(_ => Trigger()).AddTo(this);
        else
            Trigger();
    }
}
