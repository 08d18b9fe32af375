/*
 * Checks how won achievements are announced, passed on to the platform, saved and loaded, using
 * small assets that the constructor writes. Announcements, platform marks and the starts of saves
 * go into one shared Journal, so a single string shows what happened and in which order.
 * TakeJournal returns that string and empties the journal, which separates one step of a test from
 * the next.
 */
using Achievements;
using Tests.SaveSystemTests;

namespace Tests.AchievementTests;

/// <summary>An achievement whose count the test sets.</summary>
public sealed class StepsAchievementData : AchievementWithProgressData
{
    public static readonly ReactiveValue<int> Steps = new();

    public override ReadOnlyReactiveValue<int> CurrentValueProperty => Steps;

    public override int GetCurrentValue() => Steps.Value;
}

/// <summary>
/// Has "old" completed already and doesn't have "local" at all, so neither of them should be
/// marked.
/// </summary>
public sealed class NotedPlatform : IAchievementPlatform
{
    public bool IsAchievementCompleted(string key) => key == "old";

    public void MarkAchievementAsCompleted(string key) => SaveTest.Journal.Add($"mark {key}");

    public bool IsAchievementExisting(string key) => key != "local";
}

public sealed class ReachedAchievements : SaveTest
{
    public ReachedAchievements()
    {
        // The count is static and would otherwise carry over from the test before.
        StepsAchievementData.Steps.Value = 0;
        foreach (var key in (string[])["first", "old", "local"])
            Write($"{key}.json", $$"""{ "type": "AchievementData", "key": "{{key}}" }""");
        Write("steps.json", """{ "type": "StepsAchievementData", "key": "steps", "maxValue": 3 }""");
        Write("Medals.json", """{ "type": "AchievementDataList", "value": ["first", "old", "local", "steps"] }""");
        Write("Won.json", """{ "type": "AchievementSaveDataHolder", "saveFileName": "medals", "isCrypted": false, "gameAchievements": "Medals" }""");
        Won.OnAchievementUnlocked.Subscribe(static achievement => Journal.Add($"won {achievement.Key}"));
        Won.IsSaving.Where(static isSaving => isSaving).Subscribe(static _ => Journal.Add("save"));
        AchievementManager.Instance.Init(new NotedPlatform());
        // The first platform stays in use: the tests still expect the marks of NotedPlatform after
        // this call.
        AchievementManager.Instance.Init(new DummyAchievementPlatform());
    }

    private static AchievementSaveDataHolder Won => Assets.Load<AchievementSaveDataHolder>("Won");

    private static string TakeJournal()
    {
        var journal = string.Join(", ", Journal);
        Journal.Clear();
        return journal;
    }

    [Fact]
    public void Are_announced_once_and_told_to_the_platform_that_shows_them()
    {
        Directory.CreateDirectory(Slot);
        Won.Load(Slot);
        Won.Unlock(Assets.Load<AchievementData>("first"), save: true);
        Won.Unlock("first", save: true);
        Assert.Equal("won first, mark first, save", TakeJournal());
        // The first two are announced but not marked. The last is in no list, so it is kept as
        // unlocked without an announcement.
        foreach (var key in (string[])["old", "local", "unknown"])
            Won.Unlock(key, save: false);
        Assert.Equal(("won old, won local", 1f, true), (TakeJournal(), Won.GetCompletionPercent(), Won.IsUnlocked("unknown")));

        Won.Save();
        TakeJournal();
        Won.Load(Slot);
        // Loading announces nothing, but marks again what the platform has and doesn't call
        // completed. That includes "unknown", since only "local" is missing there.
        Assert.Equal(("mark first, mark unknown", true), (TakeJournal(), Won.IsUnlocked("local")));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void That_count_something_unlock_themselves_in_every_slot(int before)
    {
        StepsAchievementData.Steps.Value = before;
        OpenScene(ManagerOf("\"Won\"") + """
            , { "AchievementWithProgressUnlocker": { "achievement": "steps", "achievementSavedData": "Won" } }
            , { "name": "Taker", "AchievementUnlocker": { "achievement": "steps", "achievementSavedData": "Won" } }
            """);
        Frames();
        SaveSystem.SaveManager.Instance.Load();
        TakeJournal();
        // Nothing may be unlocked in the first 2.9 seconds after loading, even when the count
        // starts at its goal of 3. Both starting values must then lead to one single unlock.
        Seconds(2.9);
        Assert.Equal("", TakeJournal());
        Seconds(0.2);
        StepsAchievementData.Steps.Value = 2;
        Frames();
        StepsAchievementData.Steps.Value = 3;
        Frames(2);
        Assert.Equal("won steps, mark steps, save", TakeJournal());
        Assert.True(Scenes.Find<AchievementUnlocker>()!.HasNoEffect());
    }

    [Fact]
    public void Can_be_won_on_the_console()
    {
        Write("Win.json", """{ "type": "UnlockAchievementCommand", "command": "win", "savedData": "Won", "achievements": "Medals" }""");
        var command = Assets.Load<UnlockAchievementCommand>("Win");
        Assert.Equal((5, 0, 1, 1), (command.Process([]), command.Process(["-list"]), command.Process(["all"]), command.Process(["second"])));
        // The parts are evaluated from left to right: the first journal proves that the four calls
        // above unlocked nothing, the second shows what this command did.
        Assert.Equal(("", 0, "won first, mark first"), (TakeJournal(), command.Process(["first"]), TakeJournal()));
    }
}
