using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Engine2D;

/// <summary>
/// The cultures for formatting numbers and dates. Code that uses neither gets the invariant culture, so that files and
/// comparisons are the same on every device.
/// </summary>
public static class Culture
{
    private static CultureInfo _system = null!, _systemLanguage = null!;

    /// <summary>The device's culture, used for numbers shown to the player.</summary>
    public static CultureInfo Device { get; set; } = null!;

    /// <summary>The culture of the game's language.</summary>
    public static CultureInfo Game { get; set; } = null!;

    /// <summary>The language of the device without its country, such as "fr" or "zh-Hans".</summary>
    public static string SystemLanguage { get; set; } = null!;

    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "The device's culture must be read before the neutral one takes its place.")]
    internal static void Begin()
    {
        (_system, _systemLanguage) = (CultureInfo.CurrentCulture, CultureInfo.CurrentUICulture);
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        Reset();
        Engine.OnReset(Reset);
    }

    private static void Reset()
    {
        Device = Game = _system;
        var language = _systemLanguage;
        while (!language.IsNeutralCulture && language.Name.Length > 0)
            language = language.Parent;
        SystemLanguage = language.Name.Length > 0 ? language.Name : "en";
    }
}
