namespace Tools;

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
