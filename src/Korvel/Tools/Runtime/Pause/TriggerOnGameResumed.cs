/*
 * Fires when a paused game resumes; resuming a running one emits nothing.
 */
namespace Tools;

public sealed class TriggerOnGameResumed : BaseTrigger
{
    protected override void OnEnabled() => GamePauseManager.Instance.OnGameResumed.Subscribe(_ => Trigger()).AddToEnabled(this);
}
