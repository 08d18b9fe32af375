/*
 * Builds a small game of its own in a temporary folder and times saving and loading against plain
 * file operations. The constructor writes the assets as JSON, opens the scene, loads through the
 * SaveManager, and then fills and saves each holder, in that order. Each measurement passes two
 * actions to Alternate, which prints the median of both. Dispose deletes the folder.
 */
using System.Diagnostics;
using System.Reflection;
using SaveSystem;

namespace Tools.Benchmark;

/// <summary>Saves and loads a slot of thirty files, each compared with the bare file operations.</summary>
internal sealed class SaveSlots : IDisposable
{
    private const int Holders = 30, Rounds = 200;

    private readonly string _folder = Directory.CreateTempSubdirectory("slots").FullName;
    private readonly SaveManager _manager;
    private readonly JsonStringDictionarySavedData _holder;
    private readonly string _slot;

    private SaveSlots()
    {
        Assembly.Load("Kotonoha");
        (Assets.Root, Files.DataFolder) = (Path.Combine(_folder, "content"), Path.Combine(_folder, "data"));
        var names = Enumerable.Range(0, Holders).Select(number => $"Holder{number}").ToArray();
        foreach (var name in names)
            Write(name, $$"""{ "type": "JsonStringDictionarySavedData", "saveFileName": "{{name}}", "enableLog": false }""");
        // Lists the holders by asset name, as in ["Holder0","Holder1"] for the first two.
        Write("All", $$"""{ "type": "SaveDataList", "value": [{{string.Join(',', names.Select(name => $"\"{name}\""))}}] }""");
        Write("Versions", """{ "type": "CurrentVersioning" }""");
        Write("Repairs", """{ "type": "NothingToRepair" }""");
        // Ties the assets above together by their file names, so these must match the names passed
        // to Write.
        Write("Game", """{ "objects": [{ "SaveManager": { "saveList": "All", "versioning": "Versions", "integrityChecker": "Repairs" } }] }""");
        Scenes.OpenOnTopNow("Game");
        _manager = SaveManager.Instance;
        _manager.Load();

        foreach (var name in names)
        {
            var holder = Assets.Load<JsonStringDictionarySavedData>(name);
            // Sets 50 entries without saving, so that the file is written once, by the Save below.
            for (var i = 0; i < 50; i++)
                holder.Set($"K{i:00000}", $"Something about word {i}", save: false);
            holder.Save();
        }

        _holder = Assets.Load<JsonStringDictionarySavedData>(names[0]);
        _slot = _holder.GetCurrentSaveDirectory();
    }

    /// <summary>Milliseconds of one save, and of bringing its bytes to the disk and renaming them.</summary>
    public static void MeasureSaving()
    {
        using var slots = new SaveSlots();
        // Reads the bytes once, so that the plain side writes the same content as a save.
        var (path, bytes) = (slots._holder.GetFullPath(slots._slot), File.ReadAllBytes(slots._holder.GetFullPath(slots._slot)));
        Alternate(() => slots._holder.Save(), () =>
        {
            using (var file = File.Create(path + ".plain", bufferSize: 0))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }

            // The file must be closed before it is renamed, hence the inner block. Replacing the
            // holder's file puts the same bytes back in its place.
            File.Move(path + ".plain", path, overwrite: true);
        });
    }

    /// <summary>Milliseconds of loading the slot, and of reading its files.</summary>
    public static void MeasureLoading()
    {
        using var slots = new SaveSlots();
        Alternate(() => slots._manager.LoadFromFullDirectory(slots._slot), () =>
        {
            foreach (var file in Directory.GetFiles(slots._slot))
                File.ReadAllText(file);
        });
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private void Write(string asset, string text)
    {
        Directory.CreateDirectory(Assets.Root);
        File.WriteAllText(Path.Combine(Assets.Root, asset + ".json"), text);
    }

    private static void Alternate(Action ours, Action plain)
    {
        var times = (Ours: new double[Rounds], Plain: new double[Rounds]);
        // The 200 rounds with a negative i warm up and aren't stored; the other 200 fill the
        // arrays.
        for (var i = -Rounds; i < Rounds; i++)
        {
            var (first, second) = (Time(ours), Time(plain));
            if (i >= 0)
                (times.Ours[i], times.Plain[i]) = (first, second);
        }

        // Each array is sorted by itself, so the two medians may come from different rounds.
        Array.Sort(times.Ours);
        Array.Sort(times.Plain);
        Console.Write($"{times.Ours[Rounds / 2]:0.0000} {times.Plain[Rounds / 2]:0.0000}");
    }

    private static double Time(Action action)
    {
        var began = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }
}

/// <summary>
/// Named by the asset Versions. It changes nothing in a save, so no conversion adds to the measured
/// time.
/// </summary>
internal sealed class CurrentVersioning : BaseVersioning
{
    protected override void VersioningProcess(int version, int applicationVersion, string saveDirectory) { }
}

/// <summary>
/// Named by the asset Repairs, so renaming the class means changing the JSON in the constructor
/// too.
/// </summary>
internal sealed class NothingToRepair : BaseSaveIntegrityChecker
{
    public override void CheckIntegrity(string saveDirectory) { }
}
