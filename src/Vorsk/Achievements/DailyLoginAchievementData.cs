using Achievements;
using SaveSystem;

/// <summary>Counts the days in a row on which the game was played.</summary>
public sealed class DailyLoginAchievementData : AchievementWithProgressData
{
    [Authored] private DailyPlaySessionsSavedDataHolder _playSessionSavedData = null!;

    public override ReadOnlyReactiveValue<int> CurrentValueProperty => _playSessionSavedData.OnDataLoaded.DeriveOn(GetCurrentValue);

    public override int GetCurrentValue() => _playSessionSavedData.GetMaxConsecutiveDaysPlayed();
}
