/*
 * Rewrites each number in a text, digits with an optional decimal part after a point, in the
 * device's culture. On request, a second pattern finds the tags first, and numbers lying wholly
 * within one keep their spelling.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Tools;

public static partial class StringUtils
{
    /// <summary>Formats all numbers in a text in the device's culture, optionally skipping those inside tags.</summary>
    public static string FormatNumbersToCurrentCulture(string str, bool dontReplaceInBalises)
    {
        var tags = dontReplaceInBalises ? StringExtensions.AngleTag().Matches(str) : null;
        return Number.Replace(str, number => IsInside(tags, number) ? number.Value : Format(number.Value));
    }

    private static bool IsInside(MatchCollection? tags, Match number)
    {
        for (var i = 0; tags != null && i < tags.Count; i++)
            if (tags[i].Index <= number.Index && number.Index + number.Length <= tags[i].Index + tags[i].Length)
                return true;

        return false;
    }

    /// <summary>
    /// Parsing is invariant, so the point is the decimal separator: "3.0" is whole and gets no
    /// decimals, while "2.5" gets two.
    /// </summary>
    private static string Format(string number) =>
        !double.TryParse(number, NumberStyles.Any, CultureInfo.InvariantCulture, out var value) ? number
        : value.ToString(value == Math.Truncate(value) ? "N0" : "N2", Culture.Device);

    [GeneratedRegex(@"\d+(\.\d+)?")]
    private static partial Regex Number { get; }
}
