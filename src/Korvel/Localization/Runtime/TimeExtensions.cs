using System.Globalization;
using Tools;

namespace Localization;

/// <summary>Writes times and dates as the language of the game does.</summary>
public static class TimeExtensions
{
    private static string CultureName => LocalizationManager.Instance.CurrentLanguage.CultureName;

    public static string ToLocalizedString(this TimeSpan span) => span.ToTimeString(CultureName);

    public static string ToLocalizedString(this DateTime date, string format) =>
        date.ToString(format, CultureInfo.GetCultureInfo(CultureName));
}
