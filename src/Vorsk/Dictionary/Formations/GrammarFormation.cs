using Tools;

/// <summary>A pattern that shows how a grammar word is used, such as "[noun] + [word]".</summary>
public sealed record GrammarFormation(string Formation, string WordKey, string[] OtherWordKeys);

/// <summary>The table of all patterns.</summary>
public sealed class GrammarFormationData : CSVDictionaryData
{
    public const string FormationHeaderKey = "Formation";
    public const string WordHeaderKey = "Word";
    public const string OtherKeysHeaderKey = "OtherKeys";
    public const char OtherKeysSeparator = ',';

    protected override char Separator => '\t';

    protected override object GenerateDictionaryEntry(string key, string content)
    {
        var cells = content.Split(Separator);
        var others = GetStringContent(OtherKeysHeaderKey, cells).Split(OtherKeysSeparator, StringSplitOptions.TrimEntries);
        return new GrammarFormation(
            GetStringContent(FormationHeaderKey, cells), GetStringContent(WordHeaderKey, cells), [.. others.Where(static other => other is not ("" or "0"))]);
    }
}

/// <summary>The patterns of each word, limited to those whose other words the player knows.</summary>
public sealed class GrammarFormationDictionary : DictionaryDataVariable
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;

    private ILookup<string, GrammarFormation>? _formationsMapper;

    /// <summary>Null when the word has no pattern at all.</summary>
    public GrammarFormation[]? GetUnlockedFormations(DictionaryEntry? entry)
    {
        _formationsMapper ??= GetValues<GrammarFormation>().ToLookup(static formation => formation.WordKey);
        return entry == null || !_formationsMapper.Contains(entry.Key)
            ? null
            : [.. _formationsMapper[entry.Key].Where(formation => Array.TrueForAll(formation.OtherWordKeys, other => IsKnownWith(entry, other)))];
    }

    protected override void OnMarkedAsDirty() => _formationsMapper = null;

    /// <summary>Words of the same lesson count as known even before they are discovered.</summary>
    private bool IsKnownWith(DictionaryEntry entry, string otherKey) =>
        _wordDictionary.Get(otherKey) is { } other
        && (_wordSavedData.IsDiscovered(other.Key) || (other.Prefecture, other.Group) == (entry.Prefecture, entry.Group));
}
