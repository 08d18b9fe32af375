namespace Tools;

/// <summary>The current language of the game.</summary>
public sealed class LanguageVariable : RuntimeVariable<Language?>;
