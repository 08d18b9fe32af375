using Tools;

namespace Achievements;

/// <summary>A shop or a console that shows achievements outside the game.</summary>
public interface IAchievementPlatform
{
    bool IsAchievementCompleted(string key);

    void MarkAchievementAsCompleted(string key);

    bool IsAchievementExisting(string key);
}

/// <summary>Shows nothing to anybody.</summary>
public sealed class DummyAchievementPlatform : IAchievementPlatform
{
    public bool IsAchievementCompleted(string key) => false;

    public void MarkAchievementAsCompleted(string key) { }

    public bool IsAchievementExisting(string key) => true;
}

/// <summary>Keeps the one platform that shows achievements; until there is one, they stay in the game.</summary>
public sealed class AchievementManager : LazySingleton<AchievementManager>
{
    private IAchievementPlatform? _platform;

    public static IAchievementPlatform CurrentPlatform => Instance.Platform;

    public IAchievementPlatform Platform => _platform ?? new DummyAchievementPlatform();

    /// <summary>The first platform stays for the whole run.</summary>
    public void Init(IAchievementPlatform platform) => _platform ??= platform;
}
