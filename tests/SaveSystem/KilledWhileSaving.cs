/*
 * Starts real second processes of this assembly that save without pause, kills them at random
 * moments and checks what they leave behind. Main is the body of such a process and prints a count
 * only after its saves are complete; Start launches it, and KillAtRandomMoment ends it and returns
 * the last printed count. The tests then load the same data folders in their own process.
 * Files.DataFolder is shared state, so the first test sets it for each player and puts it back at
 * the end.
 */
using System.Diagnostics;
using System.Globalization;
using SaveSystem;

namespace Tests.SaveSystemTests;

public sealed class KilledWhileSaving : SaveTest
{
    private const int Players = 8, Rounds = 2;

    /// <summary>A second process, which saves repeatedly and prints its count after each save.</summary>
    private static void Main(string[] folders)
    {
        Engine.Reset();
        (Assets.Root, Files.DataFolder) = (folders[0], folders[1]);
        using var dataFolderLock = DataFolderLock.Take();
        Scenes.OpenOnTopNow("Scenes/Test");
        SaveManager.Instance.Load();
        var running = Stopwatch.StartNew();
        // Goes on from the loaded count, so a later round also shows that the earlier one
        // survived.
        for (var count = Count("Large") + 1; running.Elapsed.TotalSeconds < 10; count++)
        {
            foreach (var name in (string[])["Large", "Small"])
            {
                var holder = Assets.Load<NotesSavedData>($"Saves/{name}");
                holder.Notes.C = new() { ["count"] = count };
                // The size changes with the count, for example 130,000 characters for a count of
                // 3, so that kills meet writes of different lengths.
                if (name == "Large")
                    holder.Notes.W = [new string('x', 100_000 + count % 7 * 10_000)];
                if (!holder.Save())
                    return;
            }

            // Lets both saves of this count complete before it is printed. The test relies on
            // this: a printed count must be found on disk.
            Frames(2);
            Console.WriteLine(count);
        }
    }

    [Fact]
    public void A_game_keeps_what_it_had_saved_and_never_half_of_one_frame()
    {
        Notes("Large");
        Notes("Small");
        OpenScene(ManagerOf(""" "Saves/Large", "Saves/Small" """));
        var failures = new List<Exception>();
        BasicSaveData.LoadExceptionObservable.Subscribe(failure => failures.Add(failure.Exception));
        var home = Files.DataFolder;

        // The second round starts from the folders that the killed games of the first one left.
        for (var round = 0; round < Rounds; round++)
        {
            var games = Enumerable.Range(0, Players).Select(player => Start($"{home}/{player}")).ToArray();
            var told = games.Select(KillAtRandomMoment).ToArray();

            for (var player = 0; player < Players; player++)
            {
                Files.DataFolder = $"{home}/{player}";
                SaveManager.Instance.Load();

                Assert.Empty(failures);
                Assert.Equal(1, SaveManager.Instance.GetSaveSlotNumber());
                // One more than told is right as well, when the kill came after the saves were
                // complete but before the count was printed.
                Assert.InRange(Count("Large"), told[player], told[player] + 1);
                // Both holders are saved in the same frame, so they must agree even if the kill
                // fell between their files.
                Assert.Equal(Count("Large"), Count("Small"));
            }
        }

        Files.DataFolder = home;
    }

    [Fact]
    public void A_game_holds_its_data_folder_until_it_is_killed()
    {
        Notes("Large");
        Notes("Small");
        OpenScene(ManagerOf(""" "Saves/Large", "Saves/Small" """));
        var game = Start(Files.DataFolder);
        // The first line proves that the process has taken its lock and saved, so the lock below
        // must be refused.
        game.StandardOutput.ReadLine();

        Assert.Null(DataFolderLock.Take());
        KillAtRandomMoment(game);
        using var taken = DataFolderLock.Take();
        Assert.NotNull(taken);
    }

    private static int Count(string holder) => Assets.Load<NotesSavedData>($"Saves/{holder}").Notes.C?["count"] ?? 0;

    private Process Start(string dataFolder)
    {
        // The last two arguments reach Main as the root of the assets and the data folder.
        string[] arguments = ["exec", typeof(KilledWhileSaving).Assembly.Location, PathOf(""), dataFolder];
        return Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
    }

    /// <summary>The last count that the process printed before it was killed.</summary>
    private static int KillAtRandomMoment(Process game)
    {
        using (game)
        {
            var last = game.StandardOutput.ReadLine();
            Assert.NotNull(last);
            for (var more = Random.Shared.Next(20); more > 0; more--)
                last = game.StandardOutput.ReadLine();
            // Moves the kill to some point within a frame, since it would otherwise follow right
            // after a printed line.
            Thread.SpinWait(Random.Shared.Next(100_000));
            game.Kill();
            // Reads on after the kill, because lines printed before it may still wait in the pipe
            // and count as told.
            while (game.StandardOutput.ReadLine() is { Length: > 0 } line)
                last = line;
            game.WaitForExit();
            return int.Parse(last!, CultureInfo.InvariantCulture);
        }
    }
}
