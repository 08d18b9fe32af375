using TextTools;

public static class KanjiEntryUtils
{
    public const int MaxFrequency = 3600;
    public const int MaxFrequencySteps = 3;

    public static readonly Color UsageColor = DB16ColorPalette.HunterGreen;
    public static readonly Color NotUseColor = DB16ColorPalette.Flint;

    /// <summary>Three marks, of which so many are lit.</summary>
    public static string GetKanjiFrequencyDisplayText(int steps) =>
        string.Concat(Enumerable.Range(1, MaxFrequencySteps).Select(mark => "+".Color(mark <= steps ? UsageColor : NotUseColor)));

    /// <summary>From the rank of a kanji to the marks that show how often it is used.</summary>
    public static int GetFrequencyInt(int frequency)
    {
        var share = (float)(MaxFrequency - frequency) / MaxFrequency;
        return (int)MathF.Round(share * (MaxFrequencySteps - 1)) + 1;
    }
}
