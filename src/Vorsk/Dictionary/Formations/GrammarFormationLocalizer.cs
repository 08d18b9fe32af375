using Tools;

/// <summary>The localized name of a pattern marker such as "[noun]".</summary>
public sealed class GrammarFormationElementLocalizationData : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private GameText _text = new();

    public string Key => _key;

    public GameText GameText => _text;

    public string Format(string text) => text.Replace($"[{_key}]", _text);
}

/// <summary>Replaces the markers in patterns with localized text.</summary>
public sealed class GrammarFormationLocalizer : StaticDataHolder<GrammarFormationElementLocalizationData[]>
{
    [Authored] private string _wordElementKey = "word";

    public string Format(string formationStr, DictionaryEntry entry) => Value.Aggregate(
        formationStr.Replace($"[{_wordElementKey}]", entry.Word.Word), static (text, element) => element.Format(text));
}
