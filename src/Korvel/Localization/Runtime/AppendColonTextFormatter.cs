using Tools;

namespace Localization;

/// <summary>Appends a colon, with a space before it in French.</summary>
public sealed class AppendColonTextFormatter : TextFormatter
{
    [Authored] private LanguageVariable _currentLanguage = null!;

    public override string ProcessString(string text) =>
        text + (_currentLanguage.Value?.CultureName.StartsWith("fr-", StringComparison.Ordinal) == true ? " :" : ":");
}
