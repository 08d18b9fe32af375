namespace Tools;

/// <summary>The languages in the order of the menu.</summary>
public sealed class LanguageList : DataAsset
{
    [Authored] private Language[] _languages = [];
    [Authored] private Language _defaultLanguage = null!;

    /// <summary>Those that are enabled.</summary>
    public Language[] Languages => [.. _languages.Where(language => language.IsEnabled)];

    public Language DefaultLanguage => _defaultLanguage;

    /// <summary>
    /// The enabled language with exactly this key; otherwise the default one if <paramref name="getDefaultIfNotFound"/> is set,
    /// or null.
    /// </summary>
    public Language? GetLanguage(string? key, bool getDefaultIfNotFound)
    {
        foreach (var language in _languages)
            if (language.IsEnabled && language.Key == key)
                return language;

        return getDefaultIfNotFound ? _defaultLanguage : null;
    }
}
