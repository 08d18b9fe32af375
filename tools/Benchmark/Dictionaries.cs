using System.Diagnostics;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Tools.Benchmark;

/// <summary>Builds all dictionaries from the game's tables, and from tables that are ten times as long.</summary>
internal static partial class Dictionaries
{
    private const int Rounds = 20, Times = 10, Lookups = 1000;

    private static readonly string[] Tables = ["words", "verbs", "adjectives", "names", "kanji", "kanji_readings", "sentences"];

    /// <summary>Milliseconds of building, and how often reading and splitting the same files fits into them; how much longer ten times the words take; bytes of a lookup.</summary>
    public static void Measure()
    {
        Assembly.Load("Kotonoha");
        WithLongerTables((content, longer) =>
        {
            // A build is a tenth of ten whose words all stay in memory, as those of the longer tables do.
            var (build, read, buildLonger) = (new double[Rounds], new double[Rounds], new double[Rounds]);
            for (var round = 0; round < Rounds; round++)
            {
                var kept = new List<object>();
                for (var i = 0; i < Times; i++)
                    build[round] += Build(content, kept) / Times;
                for (var i = 0; i < Times; i++)
                    read[round] += Read(content, kept) / Times;
                buildLonger[round] = Build(longer, []);
            }

            var once = Texts.Undisturbed(build);
            Console.Write($"{once:0.000} {once / Texts.Undisturbed(read):0.00} {Texts.Undisturbed(buildLonger) / once:0.0} {MeasureLookup():0.0}");
        });
    }

    /// <summary>Gives a folder with the game's tables and one in which they are ten times as long.</summary>
    public static void WithLongerTables(Action<string, string> measure)
    {
        var folder = Directory.CreateTempSubdirectory("content").FullName;
        try
        {
            var (game, content, longer) = (Assets.Root, Path.Combine(folder, "game"), Path.Combine(folder, "longer"));
            Copy(game, content);
            Copy(game, longer);
            foreach (var table in Tables)
                Lengthen(Path.Combine(longer, "Tables", table + ".tsv"));
            measure(content, longer);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static double Build(string content, List<object> kept)
    {
        Assets.Root = content;
        var words = Assets.Load<JapaneseWordDictionary>("Text/Words");
        var forms = new[] { "VerbForms", "AdjectiveForms" }.Select(name => Assets.Load<ConjugatedEntriesDictionaryVariable>("Dictionary/" + name)).ToArray();
        var names = Assets.Load<DictionaryDataVariable>("Text/Names");
        var readings = Assets.Load<KanjiReadingDictionary>("Dictionary/KanjiReadings");
        var kanji = Assets.Load<KanjidexData>("Dictionary/KanjiTable");
        var sentences = Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences");

        var began = Stopwatch.GetTimestamp();
        words.Contains("");
        foreach (var form in forms)
            form.Get("");
        names.Contains("");
        readings.Contains("");
        sentences.Init();
        kept.AddRange([words, forms, names, readings, sentences, kanji.GenerateDictionary<KanjiEntry>()]);
        return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
    }

    private static double Read(string content, List<object> kept)
    {
        var began = Stopwatch.GetTimestamp();
        foreach (var table in Tables)
            foreach (var line in File.ReadLines(Path.Combine(content, "Tables", table + ".tsv")))
                kept.Add(line.Split('\t'));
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
            : KeyNumber().Replace(line, number => $"{copy}0000{number}");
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

    [GeneratedRegex(@"(?<=^|\b[KBVARN])\d+\b")]
    private static partial Regex KeyNumber();
}
