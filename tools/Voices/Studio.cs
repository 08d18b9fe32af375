using System.Collections.Concurrent;
using System.Text;

namespace Tools.Voices;

/// <summary>Makes the clips of content/Audio, and keeps a list of what each one says and how.</summary>
public static class Studio
{
    private static string Here => Path.Combine(Path.GetDirectoryName(Assets.Root)!, "tools", "Voices");

    private static string SpokenList => Path.Combine(Here, "spoken.tsv");

    private static List<Line> ReadScript() => Script.Read(Voice.ReadAll(Path.Combine(Here, "voices.tsv")));

    /// <summary>The clips that are missing or no longer match the tables.</summary>
    public static IReadOnlyList<string> FindOutdated() => [.. FindOutdated(ReadScript()).Select(static line => line.Clip)];

    /// <summary>
    /// Lets a program speak the outdated clips, and removes unused ones. The program reads rows like those of spoken.tsv and writes a wave
    /// file for each into the folder that is its last argument. If it fails, nothing changes.
    /// </summary>
    internal static bool Record(string program, IEnumerable<string> arguments)
    {
        var lines = ReadScript();
        var outdated = FindOutdated(lines);
        var faults = new ConcurrentBag<string>();
        var waves = Directory.CreateTempSubdirectory().FullName;
        try
        {
            if (outdated.Length > 0)
                Programs.Run(program, [.. arguments, waves], Encoding.UTF8.GetBytes(string.Concat(outdated.Select(static line => Describe(line) + "\n"))));
            Parallel.ForEach(outdated, line =>
            {
                Sound.ReadWave(Path.Combine(waves, line.Clip + ".wav")).WriteClip(FileOf(line));
                if (FindFault(line) is { } fault)
                    faults.Add(fault);
            });
        }
        finally
        {
            Directory.Delete(waves, recursive: true);
        }

        var wanted = lines.Select(FileOf).ToHashSet();
        foreach (var folder in lines.Select(static line => Path.GetDirectoryName(FileOf(line))!).Distinct())
            foreach (var file in Directory.GetFiles(folder, "*.ogg").Where(file => !wanted.Contains(file)))
                File.Delete(file);
        File.WriteAllLines(SpokenList, lines.Select(Describe).Order(StringComparer.Ordinal));
        Console.WriteLine($"{outdated.Length} clips spoken, {lines.Count} in all.");
        return Report(faults);
    }

    /// <summary>Checks every clip: none may be missing, empty, too loud, or implausibly long or short for its text.</summary>
    internal static bool Check()
    {
        var lines = ReadScript();
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(lines, line =>
        {
            if (FindFault(line) is { } fault)
                faults.Add(fault);
        });
        Console.WriteLine($"{lines.Count} clips, {lines.Select(FileOf).Where(File.Exists).Sum(static file => new FileInfo(file).Length) / 1e6:0.0} MB.");
        return Report(faults);
    }

    private static Line[] FindOutdated(List<Line> lines)
    {
        var spoken = File.Exists(SpokenList) ? File.ReadLines(SpokenList).ToHashSet() : [];
        return [.. lines.Where(line => !File.Exists(FileOf(line)) || !spoken.Contains(Describe(line)))];
    }

    private static bool Report(IReadOnlyCollection<string> faults)
    {
        foreach (var fault in faults.Order(StringComparer.Ordinal))
            Console.Error.WriteLine(fault);
        return faults.Count == 0;
    }

    private static string? FindFault(Line line)
    {
        if (!File.Exists(FileOf(line)))
            return $"{line.Clip} is missing.";

        var sound = Sound.ReadClip(FileOf(line));
        var pace = sound.Seconds * line.Voice.Speed / (line.Beats + 1);
        return sound switch
        {
            { Level: < 0.05 } => $"{line.Clip} is too quiet: {sound.Level:0.000}.",
            { Peak: > 0.99 } => $"{line.Clip} is too loud: {sound.Peak:0.00}.",
            _ when pace is < 0.5 or > 3 => $"{line.Clip} takes {sound.Seconds:0.00} s for {line.Beats} beats.",
            _ => null,
        };
    }

    private static string FileOf(Line line) => Path.Combine(Assets.Root, line.Clip + ".ogg");

    private static string Describe(Line line) => $"{line.Clip}\t{line.Voice}\t{line.Written}\t{line.Spoken}";
}
