/*
 * Calls Trigger whenever OnEnabled runs, with no delay or condition of its own.
 */
namespace Tools;

public sealed class TriggerOnEnable : BaseTrigger
{
    protected override void OnEnabled() => Trigger();
}
