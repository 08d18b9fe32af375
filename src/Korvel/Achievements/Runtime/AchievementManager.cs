using Tools;

namespace Achievements;

/// <summary>Holds the <see cref="IAchievementPlatform"/>. Until one is set, achievements are only shown in the game.</summary>
public sealed class AchievementManager : LazySingleton<AchievementManager>
{
    private IAchievementPlatform? _platform;

    public static IAchievementPlatform CurrentPlatform => Instance.Platform;

    public IAchievementPlatform Platform => _platform ?? new DummyAchievementPlatform();

    /// <summary>Sets the platform. Later calls are ignored.</summary>
    public void Init(IAchievementPlatform platform) => _platform ??= platform;
}
