namespace Tools;

/// <summary>Formats integers for display, with the device's digit grouping.</summary>
public static class NumberExtensions
{
    public static string ToCultureString(this int number) => number.ToString("N0", Culture.Device);

    public static string ToCultureString(this long number) => number.ToString("N0", Culture.Device);

    public static string ToCultureString(this double number) => number.ToString("N0", Culture.Device);
}
