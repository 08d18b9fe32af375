using Tools;

namespace Localization;

/// <summary>Appends a colon, with a space before it in French.</summary>
public sealed class AppendColonTextFormatter : TextFormatter
{
    [Authored] private LanguageVariable _currentLanguage = null!;

    /// <summary>For texts that code puts together in the game's language.</summary>
    public static string AppendColon(string text) => AppendColon(text, LocalizationManager.Instance?.CurrentLanguage);

    public override string ProcessString(string text) => AppendColon(text, _currentLanguage.Value);

    private static string AppendColon(string text, Language? language) =>
        text + (language?.CultureName.StartsWith("fr-", StringComparison.Ordinal) == true ? " :" : ":");
}
