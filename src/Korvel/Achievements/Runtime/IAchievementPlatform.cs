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
