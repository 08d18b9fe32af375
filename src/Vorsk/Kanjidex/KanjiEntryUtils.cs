public static class KanjiEntryUtils
{
    public const int MaxFrequency = 3600;
    public const int MaxFrequencySteps = 3;

    /// <summary>From the rank of a kanji to the marks that show how often it is used.</summary>
    public static int GetFrequencyInt(int frequency)
    {
        var share = (float)(MaxFrequency - frequency) / MaxFrequency;
        return (int)MathF.Round(share * (MaxFrequencySteps - 1)) + 1;
    }
}
