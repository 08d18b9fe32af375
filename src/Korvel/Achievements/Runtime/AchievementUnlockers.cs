/*
 * Unlocks achievements in two ways: on a trigger, or by watching a count. Both end in the save
 * data holder, which ignores repeated unlocks, and both save at once. The watcher checks the count
 * after each load and subscribes to its changes only while the goal is not reached.
 */
using SaveSystem;
using Tools;

namespace Achievements;

/// <summary>Unlocks an achievement when triggered; one with progress only if its count is reached.</summary>
public sealed class AchievementUnlocker : Component, ITriggerable
{
    [Authored] private AchievementData _achievement = null!;
    [Authored] private AchievementSaveDataHolder _achievementSavedData = null!;

    public void Trigger(SceneObject? source = null)
    {
        // An achievement without progress passes the first test; one with progress must also have
        // reached its count.
        if (_achievement is not AchievementWithProgressData counted || counted.CanBeUnlocked())
            _achievementSavedData.Unlock(_achievement, save: true);
    }

    public bool HasNoEffect() => _achievementSavedData.IsUnlocked(_achievement);
}

/// <summary>Watches the count of an achievement in every slot and unlocks it when it is reached.</summary>
public sealed class AchievementWithProgressUnlocker : Component
{
    private const float DelayInLoadedSlotSec = 1;

    [Authored] private AchievementWithProgressData _achievement = null!;
    [Authored] private AchievementSaveDataHolder _achievementSavedData = null!;
    [Authored] private float _delaySec = 3;

    private readonly SerialDisposable _diposable = new();

    protected override void OnStarted()
    {
        _diposable.AddTo(this);
        SaveManager.Instance.OnDataLoaded.DelayInSec(_delaySec).Subscribe(_ => Listen()).AddTo(this);
        // When data was loaded before this component started, that load's event may have passed,
        // so a check is scheduled here as well.
        if (SaveManager.Instance.DataLoadedAtLeastOnce)
            After.Seconds(DelayInLoadedSlotSec).Subscribe(_ => Listen()).AddTo(this);
    }

    private void Listen()
    {
        // Assigning the disposable ends the previous subscription, so loading another slot does
        // not leave two watchers running.
        if (!TryUnlock())
            _diposable.Disposable = _achievement.CurrentValueProperty.OncePerFrame().Subscribe(_ => TryUnlock());
    }

    private bool TryUnlock()
    {
        if (!_achievement.CanBeUnlocked())
            return false;

        _achievementSavedData.Unlock(_achievement, save: true);
        // Ends the watch, as the count no longer matters once the achievement is unlocked.
        _diposable.Disposable = null;
        return true;
    }
}
