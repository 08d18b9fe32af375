using System.Diagnostics;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Tools.Benchmark;

/// <summary>Builds all dictionaries from the game's tables, and from tables that are ten times as long.</summary>
internal static partial class Dictionaries
{
    private const int Rounds = 30, Lookups = 1000;

    private static readonly string[] Tables = ["words", "verbs", "adjectives", "names", "kanji", "kanji_readings"];

    /// <summary>Milliseconds of building, of reading and splitting the same files, and of building ten times as much; bytes of a lookup.</summary>
    public static void Measure()
    {
        Assembly.Load("Kotonoha");
        var content = Directory.CreateTempSubdirectory("content").FullName;
        try
        {
            var game = Assets.Root;
            foreach (var folder in (string[])["Conjugation", "Dictionary", "Languages", "Lessons", "Sprites", "Tables", "Text"])
                Copy(Path.Combine(game, folder), Path.Combine(content, folder));

            var (build, read) = (new double[Rounds], new double[Rounds]);
            for (var i = 0; i < Rounds; i++)
                (build[i], read[i]) = (Build(content), Read(content));
            var lookup = MeasureLookup();

            foreach (var table in Tables)
                Lengthen(Path.Combine(content, "Tables", table + ".tsv"));
            var longer = new double[Rounds];
            for (var i = 0; i < Rounds; i++)
                longer[i] = Build(content);
            Console.Write($"{Middle(build):0.000} {Middle(read):0.000} {Middle(longer):0.000} {lookup:0.0}");
        }
        finally
        {
            Directory.Delete(content, recursive: true);
        }
    }

    private static double Build(string content)
    {
        Assets.Root = content;
        var words = Assets.Load<JapaneseWordDictionary>("Text/Words");
        var forms = new[] { "VerbForms", "AdjectiveForms" }.Select(name => Assets.Load<ConjugatedEntriesDictionaryVariable>("Dictionary/" + name)).ToArray();
        var names = Assets.Load<DictionaryDataVariable>("Text/Names");
        var readings = Assets.Load<KanjiReadingDictionary>("Dictionary/KanjiReadings");
        var kanji = Assets.Load<KanjidexData>("Dictionary/KanjiTable");

        GC.Collect();
        var began = Stopwatch.GetTimestamp();
        words.Contains("");
        foreach (var form in forms)
            form.Get("");
        names.Contains("");
        readings.Get("");
        kanji.GenerateDictionary<KanjiEntry>();
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }

    private static double Read(string content)
    {
        GC.Collect();
        var began = Stopwatch.GetTimestamp();
        foreach (var table in Tables)
            foreach (var line in File.ReadAllLines(Path.Combine(content, "Tables", table + ".tsv")))
                line.Split('\t');
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }

    private static double MeasureLookup()
    {
        var words = Assets.Load<JapaneseWordDictionary>("Text/Words");
        words.Get("K00048");
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Lookups; i++)
            words.Get("K00048");
        return (double)(GC.GetAllocatedBytesForCurrentThread() - allocated) / Lookups;
    }

    /// <summary>Writes each row ten times, with keys that refer to each other as before.</summary>
    private static void Lengthen(string path)
    {
        var lines = File.ReadAllLines(path);
        File.WriteAllLines(path, [lines[0], .. Enumerable.Range(0, 10).SelectMany(copy => lines.Skip(1).Select(line => MakeCopy(line, copy)))]);

        static string MakeCopy(string line, int copy) =>
            copy == 0 ? line
            : !char.IsAscii(line[0]) ? (char)(line[0] + copy * 1000) + line[1..]
            : Key().Replace(line, key => $"{key.Value[0]}{copy}{key.Value[1..]}");
    }

    private static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    private static double Middle(double[] times) => times.Order().ElementAt(times.Length / 2);

    [GeneratedRegex(@"\b[KBVARN]\d+\b")]
    private static partial Regex Key();
}
