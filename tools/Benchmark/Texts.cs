using System.Diagnostics;

namespace Tools.Benchmark;

/// <summary>Builds the texts of the interface anew, as a change of language does, beside reading and splitting their file.</summary>
internal static class Texts
{
    private static readonly string Content = Directory.CreateTempSubdirectory("content").FullName;

    public static void Measure()
    {
        var root = Assets.Root;
        try
        {
            foreach (var folder in new[] { "Languages", "Text" })
                foreach (var file in Directory.EnumerateFiles(Path.Combine(root, folder)))
                    Copy(file, Path.Combine(Content, folder, Path.GetFileName(file)));
            foreach (var file in new[] { "Interface.json", "InterfaceTable.json" })
                Copy(Path.Combine(root, "Text", file), Path.Combine(Content, "ManyTexts", file), "Text/InterfaceTable", "ManyTexts/InterfaceTable", "Tables/interface", "Tables/many");
            Assets.Root = Content;

            // Ten small tables leave as much memory behind as one that is ten times as long.
            var (few, many) = (Load("Text/Interface", "interface", 5000), Load("ManyTexts/Interface", "many", 50_000));
            var (build, read, buildMany) = (new List<double>(), new List<double>(), new List<double>());
            for (var round = 0; round < 100; round++)
            {
                build.Add(Time(10, () => Build(few)));
                read.Add(Time(10, () => Read("interface")));
                buildMany.Add(Time(1, () => Build(many)));
            }

            Console.Write($"{Middle(build):0.000} {Middle(build) / Middle(read):0.00} {Middle(buildMany) / Middle(build):0.0}");
        }
        finally
        {
            Directory.Delete(Content, recursive: true);
        }
    }

    private static GameTextDictionaryVariable Load(string path, string table, int rows)
    {
        Directory.CreateDirectory(Path.Combine(Content, "Tables"));
        File.WriteAllLines(TableFile(table), Enumerable.Range(0, rows)
            .Select(i => $"Screen/Text{i}\tText number {i} of the interface\tTexte numéro {i} de l'interface")
            .Prepend("Key\tEnglish\tFrench"));
        return Assets.Load<GameTextDictionaryVariable>(path);
    }

    private static string TableFile(string table) => Path.Combine(Content, "Tables", table + ".tsv");

    private static void Build(GameTextDictionaryVariable texts)
    {
        texts.MarkAsDirty();
        texts.GetText("Screen/Text1");
    }

    private static void Read(string table)
    {
        var cells = new List<string[]>();
        foreach (var line in File.ReadLines(TableFile(table)))
            cells.Add(line.Split('\t'));
    }

    private static double Time(int times, Action action)
    {
        var began = Stopwatch.GetTimestamp();
        for (var i = 0; i < times; i++)
            action();
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds / times;
    }

    /// <summary>Of the second half, when the code has warmed up.</summary>
    private static double Middle(List<double> rounds) => rounds.Skip(rounds.Count / 2).Order().ElementAt(rounds.Count / 4);

    private static void Copy(string from, string to, params string[] changes)
    {
        var text = File.ReadAllText(from);
        for (var i = 0; i < changes.Length; i += 2)
            text = text.Replace(changes[i], changes[i + 1]);
        Directory.CreateDirectory(Path.GetDirectoryName(to)!);
        File.WriteAllText(to, text);
    }
}
