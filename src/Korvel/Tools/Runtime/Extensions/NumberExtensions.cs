namespace Tools;

/// <summary>Whole numbers for the player to read, grouped as the device writes them.</summary>
public static class NumberExtensions
{
    public static string ToCultureString(this int number) => number.ToString("N0", Culture.Device);

    public static string ToCultureString(this long number) => number.ToString("N0", Culture.Device);

    public static string ToCultureString(this double number) => number.ToString("N0", Culture.Device);
}
