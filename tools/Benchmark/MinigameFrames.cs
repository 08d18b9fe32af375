/*
 * Starts a minigame scene, steps the engine by hand at 60 frames a simulated second and prints the
 * cost of single frames. Both measurements call Begin first, which sets up a fresh data folder and
 * a fixed random seed, and then feed the game answers or mouse input themselves. Frame steps once
 * and returns time and bytes, while Run only lets time pass.
 */
using System.Diagnostics;
using System.Reflection;
using Minigames;
using VelmiraKanji;
using VelmiraKanji.Views;
using Zephrin;

namespace Tools.Benchmark;

/// <summary>Plays both minigames at their busiest, without drawing them.</summary>
internal static class MinigameFrames
{
    private static MinigameEvents Events => Assets.Load<MinigameEvents>("Minigames/Events");

    /// <summary>Prints milliseconds and bytes of a frame with three ninjas in which no kunai appears or is hit.</summary>
    public static void MeasureKana()
    {
        Begin("Zephrin");
        var (clock, field) = (Assets.Load<GameClock>("Minigames/Clock"), Assets.Load<KunaiCollectionReactiveDataHolder>("Minigames/Zephrin/Kunai").Value);
        var (frames, time, bytes) = (0, 0.0, 0L);
        while (clock.ElapsedTimeSeconds < 290 && Events.CurrentState == GameState.Started)
        {
            // A kunai near its limit is answered with its own Romanji, so that the game goes on.
            // The frame that handles the hit is run here and its result dropped.
            if (field.FirstOrDefault(static kunai => kunai.IsNearLimit) is { } nearest)
            {
                ZephrinEvents.Instance.InputSucceded(nearest.Romanji, nearest.Romanji);
                Frame();
            }

            var (before, score) = (field.Count, Assets.Load<GameScoreVariable>("Minigames/Score").Value);
            var frame = Frame();
            // Counts a frame only from second 220 on, and only if neither the number of kunai nor
            // the score changed in it.
            if (clock.ElapsedTimeSeconds >= 220 && field.Count == before && Assets.Load<GameScoreVariable>("Minigames/Score").Value == score)
                (frames, time, bytes) = (frames + 1, time + frame.Time, bytes + frame.Bytes);
        }

        Console.Write($"{time / frames:0.0000} {(double)bytes / frames:0.0}");
    }

    /// <summary>Prints the milliseconds of the longest frame that deals a step with all words known, and the bytes of a frame while a card is dragged.</summary>
    public static void MeasureCards()
    {
        const int Frames = 600;
        Begin("VelmiraKanji");
        var words = Assets.Load<WordsSavedDataHolder>("Saves/Words");
        foreach (var word in Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues())
            words.UnlockWord(word.Key, save: false);
        Scenes.Find<WordPoolGenerator>()!.FillPool();

        var longest = 0.0;
        for (var step = 1; step < 30; step++)
        {
            Run(120);
            var began = Stopwatch.GetTimestamp();
            Scenes.Find<NextStepValidator>()!.GoToNextStep();
            Frame();
            // Covers both the call that deals the step and the frame after it.
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(began).TotalMilliseconds);
        }

        Run(300);
        var cards = Scenes.FindAll<KanjiNoteDragHandler>().ConvertAll(static card => card.Transform.Position);
        Input.Feed(InputEvent.Move(Input.Mouse.Position, cards[0]));
        Input.Feed(InputEvent.Press(Input.Mouse.Primary));
        var bytes = 0L;
        // The 600 frames with a negative i only warm up and add no bytes.
        for (var i = -Frames; i < Frames; i++)
        {
            var frame = Frame();
            bytes += i < 0 ? 0 : frame.Bytes;
            // Moves the mouse from the first card towards the last in steps of a hundredth and
            // then jumps back: i = -550 gives 50 % 100 / 100f = 0.5.
            Input.Feed(InputEvent.Move(Input.Mouse.Position, Vector2.Lerp(cards[0], cards[^1], (i + Frames) % 100 / 100f)));
        }

        Console.Write($"{longest:0.00} {(double)bytes / Frames:0.0}");
    }

    private static void Begin(string scene)
    {
        Assembly.Load("Kotonoha");
        Files.DataFolder = Directory.CreateTempSubdirectory().FullName;
        // Reads Files.DataFolder when the process ends, so it deletes the folder that is set then.
        AppDomain.CurrentDomain.ProcessExit += static (_, _) => Directory.Delete(Files.DataFolder, recursive: true);
        Chance.Seed(1);
        Scenes.OpenOnTopNow("Scenes/Minigames/" + scene);
        Run(60);
        Events.StartGame();
    }

    private static (double Time, long Bytes) Frame()
    {
        // Counts the allocations of this thread only.
        var (allocated, began) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
        Run(1);
        return (Stopwatch.GetElapsedTime(began).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - allocated);
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            Engine.Advance(1 / 60.0);
    }
}
