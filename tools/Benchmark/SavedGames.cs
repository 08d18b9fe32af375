using System.Reflection;
using DevConsole;
using Quest;
using SaveSystem;

namespace Tools.Benchmark;

/// <summary>Two data folders with one slot each, made once so that other processes can measure a cold start with them.</summary>
internal static class SavedGames
{
    public static readonly string New = Path.Combine(AppContext.BaseDirectory, "games", "new");
    public static readonly string Finished = Path.Combine(AppContext.BaseDirectory, "games", "finished");

    private const int Reviews = 20;

    /// <summary>The new game stands in the first place, the finished one in the last, with every word reviewed twenty times.</summary>
    public static void Make()
    {
        Begin(New);
        TravelTo(Locations.First());
        Engine.Reset();

        Begin(Finished);
        TravelTo(Locations.Last());
        DevConsoleManager.Instance!.ProcessCommand("superUnlock");
        foreach (var quest in Locations.SelectMany(static location => location.Quests))
            Assets.Load<QuestSaveDataHolder>("Saves/Quests").CompleteQuest(quest, save: true);
        var reviews = Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews");
        // A review counts only when the word is due.
        for (var review = 0; review < Reviews; review++)
        {
            Time.Calendar = new YearsLater(review - Reviews);
            foreach (var word in Assets.Load<Table>("Tables/words").Rows)
                reviews.NotifySuccess(word.Key, isSuccess: review % 4 != 0, save: false);
        }

        Time.Calendar = TimeProvider.System;
        reviews.Save();
        Wait();
        // The end of the last quest has opened the epilogue.
        TravelTo(Locations.Last());
        Console.Write(reviews.Count);
        Engine.Reset();

        // The commands leave some things to the next load that a player's slot has long behind it.
        foreach (var folder in (string[])[New, Finished])
        {
            OpenTitle(folder);
            SaveManager.Instance.Load();
            Wait();
            Engine.Reset();
        }
    }

    /// <summary>A data folder that may be changed. It is removed when the process ends.</summary>
    public static string CopyOf(string folder)
    {
        var copy = Directory.CreateTempSubdirectory("game");
        AppDomain.CurrentDomain.ProcessExit += (_, _) => copy.Delete(recursive: true);
        Dictionaries.Copy(folder, copy.FullName);
        return copy.FullName;
    }

    /// <summary>Shows the title with the slot of a data folder.</summary>
    public static void OpenTitle(string folder)
    {
        // With the benchmark's own version every slot would be migrated.
        App.Version = typeof(TitleScreen).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion.Split('+')[0];
        Files.DataFolder = folder;
        Chance.Seed(1);
        Scenes.OpenOnTopNow("Scenes/Start");
        Wait();
    }

    public static IEnumerable<LocationData> Locations => Assets.Load<LocationDataList>("Story/Locations").GetOrderedLocation();

    private static void Begin(string folder)
    {
        FileUtils.DeleteFolderAndItsContentIfExisting(folder);
        OpenTitle(folder);
        SaveManager.Instance.StartNewGame();
        Wait();
    }

    private static void TravelTo(LocationData location)
    {
        DevConsoleManager.Instance!.ProcessCommand($"unlockUntil {location.Key}");
        Wait();
    }

    private static void Wait()
    {
        for (var i = 0; i < 100; i++)
            Engine.Advance(0.1);
    }

    private sealed class YearsLater(int years) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => System.GetUtcNow().AddYears(years);
    }
}
