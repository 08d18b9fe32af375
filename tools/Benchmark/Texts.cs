/*
 * Compares rebuilding text dictionaries with merely reading and splitting their files, and shows
 * how the cost grows with the number of rows. Measure copies the needed content to a temporary
 * folder, makes Assets load from there, and lets MakeTable generate ten small tables and a large
 * one. Each round then times Build and Read, and Undisturbed picks one representative round for
 * the output. Time and Undisturbed also serve other benchmarks.
 */
using System.Diagnostics;

namespace Tools.Benchmark;

/// <summary>
/// Rebuilds the interface texts and reads a screenful, as a change of language does, compared with reading and splitting their file. Ten tables alternate,
/// because the data is out of the CPU cache when a player changes the language.
/// </summary>
internal static class Texts
{
    private const int Rows = 5000, Tables = 10, Rounds = 60;

    /// <summary>More than a screen shows.</summary>
    private const int Shown = 100;

    /// <summary>
    /// Spreads the keys evenly over a small table: i = 1 gives row 50 and i = 99 gives row 4950.
    /// The large table has the same rows at its beginning, so the keys exist in both.
    /// </summary>
    private static readonly string[] Keys = [.. Enumerable.Range(0, Shown).Select(static i => $"Screen/Text{i * Rows / Shown:00000}")];

    private static readonly string Content = Directory.CreateTempSubdirectory("content").FullName;

    public static void Measure()
    {
        var root = Assets.Root;
        try
        {
            // MakeTable reads Text/InterfaceTable.json from the copy, so this has to come before
            // the first table.
            foreach (var folder in new[] { "Languages", "Text" })
                foreach (var file in Directory.EnumerateFiles(Path.Combine(root, folder)))
                    Write(Path.Combine(folder, Path.GetFileName(file)), File.ReadAllText(file));
            Assets.Root = Content;

            var tables = Enumerable.Range(0, Tables).Select(i => MakeTable($"Few{i}", Rows)).ToArray();
            var large = MakeTable("Many", Rows * Tables);
            var (build, read, buildLarge) = (new double[Rounds], new double[Rounds], new double[Rounds]);
            for (var round = 0; round < Rounds; round++)
            {
                // Goes through all ten tables before any is built again, then divides by their
                // number to get the time for one.
                build[round] = Time(() => Array.ForEach(tables, Build)) / Tables;
                read[round] = Time(() => Array.ForEach(tables, Read)) / Tables;
                // Not divided: this one table has as many rows as the ten together, so a ratio
                // near 10 to the small build means that the cost grows in step with the rows.
                buildLarge[round] = Time(() => Build(large));
            }

            // With 60 rounds, Undisturbed skips the first 30 and takes the fourth fastest of the
            // others.
            Console.Write($"{Undisturbed(build):0.000} {Undisturbed(build) / Undisturbed(read):0.00} {Undisturbed(buildLarge) / Undisturbed(build):0.0}");
        }
        finally
        {
            Directory.Delete(Content, recursive: true);
        }
    }

    private static GameTextDictionaryVariable MakeTable(string name, int rows)
    {
        var texts = Enumerable.Range(0, rows).Select(i => $"Screen/Text{i:00000}\tText number {i:00000} of the interface\tTexte numéro {i:00000} de l'interface");
        Write($"Tables/{name}.tsv", string.Join('\n', texts.Prepend("Key\tEnglish\tFrench")));
        // Three files form a chain: the dictionary names its table description, and the
        // description, adapted from the interface's own, names the .tsv file. All must be written
        // before the load.
        Write($"{name}Table.json", File.ReadAllText(Path.Combine(Content, "Text/InterfaceTable.json")).Replace("Tables/interface", "Tables/" + name));
        Write($"{name}.json", $$"""{ "type": "GameTextDictionaryVariable", "source": "{{name}}Table" }""");
        return Assets.Load<GameTextDictionaryVariable>(name);
    }

    private static void Build(GameTextDictionaryVariable texts)
    {
        // The lookups are timed together with this call, so a rebuild that is put off until the
        // first lookup is counted too.
        texts.MarkAsDirty();
        for (var i = 0; i < Shown; i++)
            texts.GetText(Keys[i])!.GetText();
    }

    private static void Read(GameTextDictionaryVariable texts)
    {
        var cells = new List<string[]>();
        foreach (var line in File.ReadLines(Path.Combine(Content, "Tables", texts.Name + ".tsv")))
            cells.Add(line.Split('\t'));
    }

    /// <summary>Milliseconds without garbage collection pauses, which hit whatever happens to run.</summary>
    internal static double Time(Action action)
    {
        // If 12 ms pass and the collector paused for 3 ms of them, the result is 9 ms.
        var (began, pauses) = (Stopwatch.GetTimestamp(), GC.GetTotalPauseDuration());
        action();
        return (Stopwatch.GetElapsedTime(began) - (GC.GetTotalPauseDuration() - pauses)).TotalMilliseconds;
    }

    /// <summary>The time after warm-up, in a round that no other process disturbed.</summary>
    internal static double Undisturbed(double[] rounds) => rounds.Skip(rounds.Length / 2).Order().ElementAt(rounds.Length / 20);

    private static void Write(string file, string text)
    {
        var path = Path.Combine(Content, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
