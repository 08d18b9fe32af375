using Analytics;

namespace Achievements;

/// <summary>Reports each achievement, a moment after it was unlocked.</summary>
public sealed class AchievementLogger : Component
{
    [Authored] private AchievementSaveDataHolder _savedData = null!;

    protected override void OnStarted() => _savedData.OnAchievementUnlocked
        .Delay(1)
        .Subscribe(static achievement => AnalyticsManager.CurrentPlatform.LogEvent("Achievement", achievement.Key))
        .AddTo(this);
}
