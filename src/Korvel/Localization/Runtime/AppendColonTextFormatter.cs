using Tools;

namespace Localization;

/// <summary>Adds a colon, which French sets apart with a blank.</summary>
public sealed class AppendColonTextFormatter : TextFormatter
{
    [Authored] private LanguageVariable _currentLanguage = null!;

    public override string ProcessString(string text) =>
        text + (_currentLanguage.Value?.CultureName.StartsWith("fr-", StringComparison.Ordinal) == true ? " :" : ":");
}
