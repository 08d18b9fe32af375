namespace Tools;

/// <summary>A column that exists once for each language.</summary>
public sealed record LocalizedHeader(string Key, LocalizedValue[] Values);

/// <summary>The name in the file of a column in one language.</summary>
public sealed record LocalizedValue(Language Language, string Value);

/// <summary>A table with columns that exist once per language.</summary>
public abstract class CSVLocalizedDictionaryData : CSVDictionaryData
{
    [Authored] private LocalizedHeader[] _localizedHeaders = [];
    [Authored] private LanguageList _languages = null!;

    private readonly Dictionary<(string, Language), int> _localizedHeaderIndexes = [];
    private Language _builtLanguage = null!;

    public Language CurrentLanguage => _languages.GetCurrentLanguage();

    protected override IEnumerable<string> Columns =>
        base.Columns.Concat(_localizedHeaders.SelectMany(header => header.Values).Select(value => value.Value));

    protected override void RefreshIndexesStep()
    {
        RefreshIndexes();
        RefreshLocalizedIndexes();
    }

    protected void RefreshLocalizedIndexes()
    {
        _builtLanguage = CurrentLanguage;
        _localizedHeaderIndexes.Clear();
        foreach (var header in _localizedHeaders)
            foreach (var value in header.Values)
                if (Array.IndexOf(Header, value.Value) is >= 0 and var index)
                    _localizedHeaderIndexes[(header.Key, value.Language)] = index;
    }

    /// <summary>The index of the column in that language, or else in the default one.</summary>
    public int GetLocalizedHeaderIndex(string headerKey, Language language) =>
        _localizedHeaderIndexes.TryGetValue((headerKey, language), out var index)
            ? index
            : _localizedHeaderIndexes[(headerKey, _languages.DefaultLanguage)];

    /// <summary>The cell in the language in which the dictionary is built; where that is empty, in the default one.</summary>
    public string GetLocalizedContent(string headerKey, string[] splitContent)
    {
        var cell = CellAt(GetLocalizedHeaderIndex(headerKey, _builtLanguage), splitContent);
        return cell.Length > 0 ? cell : CellAt(GetLocalizedHeaderIndex(headerKey, _languages.DefaultLanguage), splitContent);
    }

    /// <summary>The same for an unsplit row, for tables where each entry needs only one cell.</summary>
    public ReadOnlyMemory<char> GetLocalizedContent(string headerKey, string content)
    {
        var cell = CellAt(GetLocalizedHeaderIndex(headerKey, _builtLanguage), content);
        return content.AsMemory()[cell.Start.Value < cell.End.Value ? cell : CellAt(GetLocalizedHeaderIndex(headerKey, _languages.DefaultLanguage), content)];
    }

    private Range CellAt(int index, ReadOnlySpan<char> content)
    {
        foreach (var cell in content.Split(Separator))
            if (index-- == 0)
                return cell;

        return default;
    }
}
