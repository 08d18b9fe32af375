using System.Diagnostics;
using System.Text;

namespace Tools.Voices;

/// <summary>
/// Synthesizes Japanese with Open JTalk. It derives the pitch accent from the spelling but may misread a kanji; then as little of the line
/// as possible is respelled in kana.
/// </summary>
internal sealed class Speech(string dictionary, string voices)
{
    /// <summary>The sound of a line, and whether it is sure to be read right.</summary>
    public (Sound Sound, bool IsSure) Say(Line line)
    {
        var wanted = Line.Sound(line.Spoken);
        Sound? sound = null;
        foreach (var text in Spellings(line.Pieces).Distinct())
        {
            (sound, var heard) = Say(text, line.Voice);
            if (Line.Sound(heard) == wanted)
                return (sound, true);
        }

        return (sound!, false);
    }

    private static IEnumerable<string> Spellings(Piece[] pieces)
    {
        yield return Join(static piece => piece.Written);
        for (var i = 0; i < pieces.Length; i++)
        {
            var alone = pieces[i];
            yield return Join(piece => piece == alone ? piece.Spoken : piece.Written);
            yield return Join(piece => piece == alone ? Katakana(piece.Spoken) : piece.Written);
        }

        yield return Join(static piece => piece.Spoken);
        yield return Join(static piece => Katakana(piece.Spoken));

        string Join(Func<Piece, string> spell) => string.Concat(pieces.Select(spell));
    }

    private static string Katakana(string kana) =>
        string.Concat(kana.Select(static letter => letter is >= 'ぁ' and <= 'ゖ' ? (char)(letter + 'ァ' - 'ぁ') : letter));

    private (Sound Sound, string Heard) Say(string text, Voice voice)
    {
        var clip = Path.GetTempFileName();
        var trace = Path.GetTempFileName();
        try
        {
            var halfTones = 12 * Math.Log2(voice.Pitch);
            Programs.Run(
                "open_jtalk",
                [
                    "-x", dictionary, "-m", Path.Combine(voices, $"mei_{voice.Style}.htsvoice"), "-ow", clip, "-ot", trace,
                    "-fm", $"{halfTones:0.00}", "-a", $"{voice.Timbre}", "-r", $"{voice.Speed}",
                ],
                Encoding.UTF8.GetBytes(text + "\n"));
            return (Sound.ReadWave(clip), Heard(trace));
        }
        finally
        {
            File.Delete(clip);
            File.Delete(trace);
        }
    }

    /// <summary>Reads the pronunciation from the trace file: one word on each line, with its sound in the tenth column.</summary>
    private static string Heard(string trace) => string.Concat(File.ReadLines(trace)
        .SkipWhile(static row => row != "[Text analysis result]")
        .Skip(1)
        .TakeWhile(static row => row.Length > 0)
        .Select(static row => row.Split(',')[9].Replace("’", "")));
}

internal static class Programs
{
    /// <summary>Runs a program on this input; it must succeed.</summary>
    public static void Run(string name, IEnumerable<string> arguments, byte[] input)
    {
        var start = new ProcessStartInfo(name, arguments) { RedirectStandardInput = true, RedirectStandardError = true };
        using var program = Process.Start(start)!;
        var complaints = program.StandardError.ReadToEndAsync();
        program.StandardInput.BaseStream.Write(input);
        program.StandardInput.Close();
        program.WaitForExit();
        if (program.ExitCode != 0)
            throw new InvalidOperationException($"{name} failed: {complaints.Result}");
    }
}
