/*
 * Formats with the culture name of the language that LocalizationManager holds, read anew at each
 * call, so the manager must exist and have a language first.
 */
using System.Globalization;
using Tools;

namespace Localization;

/// <summary>Formats times and dates for the game's language.</summary>
public static class TimeExtensions
{
    private static string CultureName => LocalizationManager.Instance.CurrentLanguage.CultureName;

    public static string ToLocalizedString(this TimeSpan span) => span.ToTimeString(CultureName);

    public static string ToLocalizedString(this DateTime date, string format) =>
        date.ToString(format, CultureInfo.GetCultureInfo(CultureName));
}
