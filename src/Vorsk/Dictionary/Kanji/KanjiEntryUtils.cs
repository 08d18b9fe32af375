using TextTools;

public static class KanjiEntryUtils
{
    public const int MaxFrequency = 3600;
    public const int MaxFrequencySteps = 3;

    public static readonly Color UsageColor = DB16ColorPalette.HunterGreen;
    public static readonly Color NotUseColor = DB16ColorPalette.Flint;

    /// <summary>Three marks, of which <paramref name="steps"/> are lit.</summary>
    public static string GetKanjiFrequencyDisplayText(int steps) =>
        string.Concat(Enumerable.Range(1, MaxFrequencySteps).Select(mark => "+".Color(mark <= steps ? UsageColor : NotUseColor)));

    /// <summary>Converts a frequency rank to the number of lit marks.</summary>
    public static int GetFrequencyInt(int frequency)
    {
        var share = (float)(MaxFrequency - frequency) / MaxFrequency;
        return (int)MathF.Round(share * (MaxFrequencySteps - 1)) + 1;
    }
}
