using System.Globalization;

namespace Tools.Voices;

/// <summary>How somebody speaks. Pitch is a factor; a greater timbre makes a larger, deeper body; styles are the moods of the recorded voice.</summary>
internal sealed record Voice(double Pitch, double Timbre, double Speed, string Style)
{
    /// <summary>The voices by their speakers in the story's script; the first three say sentences, words and single kana.</summary>
    public static Dictionary<string, Voice> ReadAll(string file) => File.ReadLines(file)
        .Skip(1)
        .Select(static line => line.Split('\t'))
        .ToDictionary(cells => cells[0], cells => new Voice(double.Parse(cells[1], CultureInfo.InvariantCulture), double.Parse(cells[2], CultureInfo.InvariantCulture), double.Parse(cells[3], CultureInfo.InvariantCulture), cells[4]));

    public override string ToString() => $"{Pitch} {Timbre} {Speed} {Style}";
}
