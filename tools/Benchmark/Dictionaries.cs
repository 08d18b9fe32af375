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
            var (build, read, buildLonger) = (new double[Rounds], new double[Rounds], new double[Rounds]);
            for (var round = 0; round < Rounds; round++)
            {
                // Ten instances alternate, so that their data is out of the CPU cache, as with the long tables.
                var builders = Enumerable.Range(0, Times).Select(_ => Load(content)).ToArray();
                build[round] = Texts.Time(() => Array.ForEach(builders, static build => build())) / Times;
                read[round] = Texts.Time(() => Read(content));
                buildLonger[round] = Texts.Time(Load(longer));
            }

            var once = Texts.Undisturbed(build);
            Console.Write($"{once:0.000} {once / Texts.Undisturbed(read):0.00} {Texts.Undisturbed(buildLonger) / once:0.0} {MeasureLookup():0.0}");
        });
    }

    /// <summary>Passes a folder with the game's tables and one in which they are ten times as long.</summary>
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

    /// <summary>Loads the assets of all dictionaries, and returns an action that builds them.</summary>
    private static Action Load(string content)
    {
        Assets.Root = content;
        var words = Assets.Load<JapaneseWordDictionary>("Text/Words");
        var forms = new[] { "VerbForms", "AdjectiveForms" }.Select(name => Assets.Load<ConjugatedEntriesDictionaryVariable>("Dictionary/" + name)).ToArray();
        var names = Assets.Load<DictionaryDataVariable>("Text/Names");
        var readings = Assets.Load<KanjiReadingDictionary>("Dictionary/KanjiReadings");
        var kanji = Assets.Load<KanjidexData>("Dictionary/KanjiTable");
        var sentences = Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences");
        // Forces the lazily loaded data.
        _ = forms.Sum(form => form.DictionaryTag) + Assets.Load<WordTagDataList>("Dictionary/Tags").Value.Length + Assets.Load<LessonDataList>("Lessons/All").Value.Length;
        // Left for later, the ten builders would all find the conjugation tables of the last one and build them only once.
        foreach (var table in Assets.Loaded<DictionaryData>())
            _ = (table.GetConjugableDictionary(isVerb: true, isAdjective: false), table.GetConjugableDictionary(isVerb: false, isAdjective: true));

        return () =>
        {
            words.Contains("");
            foreach (var form in forms)
                form.Get("");
            names.Contains("");
            readings.Contains("");
            sentences.Init();
            kanji.GenerateDictionary<KanjiEntry>();
        };
    }

    private static void Read(string content)
    {
        var cells = new List<string[]>();
        foreach (var table in Tables)
            foreach (var line in File.ReadLines(Path.Combine(content, "Tables", table + ".tsv")))
                cells.Add(line.Split('\t'));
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

    /// <summary>Writes each row ten times, with keys that are as long and refer to each other as before.</summary>
    private static void Lengthen(string path)
    {
        var lines = File.ReadAllLines(path);
        File.WriteAllLines(path, [lines[0], .. Enumerable.Range(0, 10).SelectMany(copy => lines.Skip(1).Select(line => MakeCopy(line, copy)))]);

        static string MakeCopy(string line, int copy) =>
            copy == 0 ? line
            : !char.IsAscii(line[0]) ? (char)(line[0] + copy * 1000) + line[1..]
            : KeyNumber().Replace(line, number => number.Index == 0 ? $"{copy}{number.Value.PadLeft(4, '0')}" : $"{copy}{number.Value[1..]}");
    }

    internal static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    [GeneratedRegex(@"^\d+\b|(?<=\b[KBVARN])0\d+\b")]
    private static partial Regex KeyNumber();
}
