using TextTools;

/// <summary>
/// One line of a lesson's explanation: a rule, or an example that is written
/// <c>&lt;example&gt;JAPANESE|READING|MEANING&lt;/example&gt;</c>.
/// </summary>
/// <param name="Notes">The reading and the meaning of an example, as far as it has them; null for a rule.</param>
public sealed record ExplanationLine(string Text, string[]? Notes)
{
    private const string Opening = "<example>", Closing = "</example>", NextStep = "<page>";

    /// <summary>How many times the page of this explanation is turned, plus one.</summary>
    public static int CountSteps(string explanation) => explanation.Split(NextStep).Length;

    public static ExplanationLine[] ParseStep(string explanation, int step) => Parse(explanation.Split(NextStep).ElementAtOrDefault(step) ?? "");

    public static ExplanationLine[] Parse(string explanation) =>
        Array.ConvertAll(explanation.Split(["<br>", NextStep], StringSplitOptions.RemoveEmptyEntries), ParseLine);

    /// <summary>The whole explanation for a single label.</summary>
    public static string ToText(string explanation) =>
        string.Join("<br>", Parse(explanation).Select(static line => line.Notes == null ? line.Text : $"    {line.Text}  {string.Join("  ", line.Notes)}"));

    private static ExplanationLine ParseLine(string line)
    {
        if (!line.StartsWith(Opening, StringComparison.Ordinal) || !line.EndsWith(Closing, StringComparison.Ordinal)
            || line[Opening.Length..^Closing.Length].Split('|') is not [var japanese, var reading, var meaning])
            return new(line, null);

        var notes = new List<string>();
        if (reading.Length > 0 && !GameOptions.Instance.HideRomajiIndicationsForKana.Value)
            notes.Add(reading.WithStyle(TextStyle.Reading));
        if (meaning.Length > 0)
            notes.Add(meaning.WithStyle(TextStyle.Meaning));
        return new(japanese, [.. notes]);
    }
}
