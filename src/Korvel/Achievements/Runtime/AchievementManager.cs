using Tools;

namespace Achievements;

/// <summary>A store or console service that shows achievements outside the game.</summary>
public interface IAchievementPlatform
{
    bool IsAchievementCompleted(string key);

    void MarkAchievementAsCompleted(string key);

    bool IsAchievementExisting(string key);
}

/// <summary>An <see cref="IAchievementPlatform"/> that does nothing.</summary>
public sealed class DummyAchievementPlatform : IAchievementPlatform
{
    public bool IsAchievementCompleted(string key) => false;

    public void MarkAchievementAsCompleted(string key) { }

    public bool IsAchievementExisting(string key) => true;
}

/// <summary>Holds the <see cref="IAchievementPlatform"/>. Until one is set, achievements are only shown in the game.</summary>
public sealed class AchievementManager : LazySingleton<AchievementManager>
{
    private IAchievementPlatform? _platform;

    public static IAchievementPlatform CurrentPlatform => Instance.Platform;

    public IAchievementPlatform Platform => _platform ?? new DummyAchievementPlatform();

    /// <summary>Sets the platform. Later calls are ignored.</summary>
    public void Init(IAchievementPlatform platform) => _platform ??= platform;
}
