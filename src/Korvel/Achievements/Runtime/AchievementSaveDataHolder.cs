/*
 * Keeps the keys of unlocked achievements in a set and passes each new unlock on to subscribers,
 * the platform and the save. Both Unlock overloads act only when the set did not yet hold the key,
 * so repeating a call has no effect. Loading fills the same set and updates the platform, but
 * raises no event.
 */
using SaveSystem;

namespace Achievements;

/// <summary>The achievements that are unlocked in the slot.</summary>
public sealed class AchievementSaveDataHolder : JsonBasedSaveData<SerializableAchievementData>
{
    [Authored] private AchievementDataList _gameAchievements = null!;

    private readonly HashSet<string> _unlockedAchievements = [];
    private readonly Subject<AchievementData> _onAchievementUnlocked = new();

    public Observable<AchievementData> OnAchievementUnlocked => _onAchievementUnlocked;

    public bool IsUnlocked(AchievementData achievement) => IsUnlocked(achievement.Key);

    public bool IsUnlocked(string key) => _unlockedAchievements.Contains(key);

    /// <summary>1 when all are unlocked.</summary>
    public float GetCompletionPercent() => (float)_unlockedAchievements.Count / Math.Max(1, _gameAchievements.Value.Length);

    public void Unlock(AchievementData achievement, bool save)
    {
        if (_unlockedAchievements.Add(achievement.Key))
            Announce(achievement, save);
    }

    /// <summary>Stores the key even if no achievement has it.</summary>
    public void Unlock(string key, bool save)
    {
        // The key is added before the lookup; if no achievement has it, nothing is announced,
        // marked or saved here.
        if (_unlockedAchievements.Add(key) && _gameAchievements.Get(key) is { } achievement)
            Announce(achievement, save);
    }

    protected override void ClearContent() => _unlockedAchievements.Clear();

    protected override void Load(SerializableAchievementData data)
    {
        // Data without a key array loads as no unlocks.
        foreach (var key in data.K ?? [])
        {
            _unlockedAchievements.Add(key);
            // Brings the platform up to date with unlocks it has not recorded, for example those
            // made while another platform was set.
            MarkOnPlatform(key);
        }
    }

    protected override SerializableAchievementData ToSerializableData() => new() { K = [.. _unlockedAchievements] };

    private static void MarkOnPlatform(string key)
    {
        var platform = AchievementManager.CurrentPlatform;
        if (!platform.IsAchievementCompleted(key) && platform.IsAchievementExisting(key))
            platform.MarkAchievementAsCompleted(key);
    }

    private void Announce(AchievementData achievement, bool save)
    {
        // Subscribers run first, when IsUnlocked is already true but the save has not yet been
        // written.
        _onAchievementUnlocked.OnNext(achievement);
        MarkOnPlatform(achievement.Key);
        if (save)
            Save();
    }
}

/// <summary>The keys of the unlocked achievements.</summary>
public sealed class SerializableAchievementData
{
    public string[]? K;
}
