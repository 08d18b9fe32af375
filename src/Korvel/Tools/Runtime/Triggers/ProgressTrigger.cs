namespace Tools;

/// <summary>Fires once the player has achieved something: a quest, a feature, an item.</summary>
public abstract class ProgressTrigger : BaseTrigger
{
    /// <summary>
    /// Fires <paramref name="delaySec"/> after the stream's first value. If already achieved, fires at once when
    /// <paramref name="triggerIfAchieved"/> is set.
    /// </summary>
    protected void TriggerAfter<T>(bool isAchieved, bool triggerIfAchieved, Observable<T> achieved, double delaySec)
    {
        if (!isAchieved)
            achieved.Take(1).DelayInSec(delaySec).Subscribe(_ => Trigger()).AddTo(this);
        else if (triggerIfAchieved)
            Trigger();
    }
}
