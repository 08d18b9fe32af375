using System.Globalization;

namespace Tools.Voices;

/// <summary>
/// How somebody speaks. The name is a voice of Kokoro, or several blended with +. Pitch, body and melody are factors; a greater body sounds
/// larger and deeper. Speed is in beats a second.
/// </summary>
internal sealed record Voice(string Name, double Pitch, double Body, double Melody, double Speed)
{
    /// <summary>The voices by their speakers in the story's script; the first three say sentences, words and single kana.</summary>
    public static Dictionary<string, Voice> ReadAll(string file) => File.ReadLines(file)
        .Skip(1)
        .Select(static line => line.Split('\t'))
        .ToDictionary(static cells => cells[0], static cells => new Voice(cells[1], Number(cells[2]), Number(cells[3]), Number(cells[4]), Number(cells[5])));

    public override string ToString() => $"{Name} {Pitch} {Body} {Melody} {Speed}";

    private static double Number(string cell) => double.Parse(cell, CultureInfo.InvariantCulture);
}
