/*
 * Looks up achievements by scanning the array; the first match wins, and an unknown key gives
 * null.
 */
using Tools;

namespace Achievements;

/// <summary>Every achievement of the game.</summary>
public sealed class AchievementDataList : StaticDataHolder<AchievementData[]>
{
    public AchievementData? Get(string key) => Array.Find(Value, achievement => achievement.Key == key);
}
