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

/// <summary>Shows one object until the player has achieved something, and another one from then on.</summary>
public abstract class ProgressObjectSwitcher : Component
{
    /// <summary>If <paramref name="achieved"/> is null, only the initial state is applied.</summary>
    protected void SwitchAfter<T>(SceneObject before, SceneObject after, bool isAchieved, Observable<T>? achieved)
    {
        Switch(isAchieved);
        if (!isAchieved)
            achieved?.Take(1).Subscribe(_ => Switch(true)).AddTo(this);

        void Switch(bool isDone)
        {
            before.SetActive(!isDone);
            after.SetActive(isDone);
        }
    }
}
