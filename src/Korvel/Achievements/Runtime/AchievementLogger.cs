using Analytics;

namespace Achievements;

/// <summary>Sends an analytics event shortly after each achievement is unlocked.</summary>
public sealed class AchievementLogger : Component
{
    [Authored] private AchievementSaveDataHolder _savedData = null!;

    protected override void OnStarted() => _savedData.OnAchievementUnlocked
        .Delay(1)
        .Subscribe(static achievement => AnalyticsManager.CurrentPlatform.LogEvent("Achievement", achievement.Key))
        .AddTo(this);
}
