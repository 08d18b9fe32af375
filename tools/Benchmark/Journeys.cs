using System.Diagnostics;
using SaveSystem;
using SceneTools;

namespace Tools.Benchmark;

/// <summary>Goes on with saved games and travels through the world, without drawing. Only work counts: fades and the loading screen take no time.</summary>
internal static class Journeys
{
    private const int Changes = 200, SteadyFrames = 1200;

    /// <summary>Prints the milliseconds from the button Continue until the place is shown.</summary>
    public static void MeasureContinue(string folder)
    {
        SavedGames.OpenTitle(SavedGames.CopyOf(folder));
        var began = Stopwatch.GetTimestamp();
        Continue();
        Console.Write($"{Stopwatch.GetElapsedTime(began).TotalMilliseconds:0.0}");
    }

    /// <summary>
    /// Visits all places twice, which loads their maps and pictures for good, and then goes on round. Prints the kilobytes by which memory has grown since,
    /// the megabytes in use, and the milliseconds of a usual first visit and of the slowest.
    /// </summary>
    public static void MeasureChanges()
    {
        var places = BeginTravelling();
        var firstVisits = places.Select(place => Texts.Time(() => Visit(place))).Order().ToArray();
        Array.ForEach(places, Visit);
        // Passers-by speak at random, and a character is kept for good once it was shown.
        foreach (var character in Directory.GetFiles(Path.Combine(Assets.Root, "Tables")).SelectMany(File.ReadAllText))
            Fonts.Find(character);
        var before = GC.GetTotalMemory(forceFullCollection: true);
        // Whole rounds, so that both counts are taken in the same place.
        for (var changes = 0; changes < Changes; changes += places.Length)
            Array.ForEach(places, Visit);
        var after = GC.GetTotalMemory(forceFullCollection: true);
        Console.Write($"{(after - before) / 1e3:0} {after / 1e6:0} {firstVisits[places.Length / 2]:0.0} {firstVisits[^1]:0.0}");
    }

    /// <summary>Prints how many frames allocate while the player stands for twenty seconds in each place, and how many frames that are.</summary>
    public static void MeasureSteadyFrames()
    {
        var (places, allocating) = (BeginTravelling(), 0);
        foreach (var place in places)
        {
            Visit(place);
            Run(SteadyFrames);
            for (var i = 0; i < SteadyFrames; i++)
            {
                var allocated = GC.GetAllocatedBytesForCurrentThread();
                Run(1);
                allocating += GC.GetAllocatedBytesForCurrentThread() > allocated ? 1 : 0;
            }
        }

        Console.Write($"{allocating} {places.Length * SteadyFrames}");
    }

    public static void ContinueFinishedGame()
    {
        SavedGames.OpenTitle(SavedGames.CopyOf(SavedGames.Finished));
        Continue();
    }

    private static string[] BeginTravelling()
    {
        ContinueFinishedGame();
        return [.. SavedGames.Locations.SelectMany(static location => location.GetRelatedScenes() ?? []).Select(static scene => scene.Path)];
    }

    private static void Continue()
    {
        SaveManager.Instance.Load();
        while (Scenes.Find("Scenes/Start") != null || SceneLoader.Instance.IsBusy)
            Run(1);
    }

    private static void Visit(string place)
    {
        SceneLoader.Instance.LoadScene(place, SceneLoader.LoadingType.Fading, LoadSceneMode.Single, transitionIn: false, transitionOut: false, preventBeginFadeEffect: false);
        while (SceneLoader.Instance.IsBusy)
            Run(1);
        if (Scenes.Find(place) == null)
            throw new InvalidOperationException($"\"{place}\" did not open.");
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            Engine.Advance(1 / 60.0);
    }
}
