using Tools;

/// <summary>Words that have the same forms: verbs, です, i-adjectives and na-adjectives.</summary>
public sealed class ConjugableEntryType : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private GameText _name = new();
    /// <summary>The tags that every such word has.</summary>
    [Authored] private WordTagData[] _relatedTags = [];
    [Authored] private ConjugableDictionaryVariable _conjugatedDictionary = null!;

    public string Key => _key;

    public new string Name => _name;

    public WordTagData[] WordTags => _relatedTags;

    public char DictionaryTag => _conjugatedDictionary.DictionaryTag;

    public string AudioFolder => _conjugatedDictionary.AudioFolder;
}

/// <summary>Verbs that make their forms in the same way, such as godan verbs.</summary>
public sealed class ConjugableEntryCategory : DataAsset
{
    [Authored] private GameText _name = new();
    /// <summary>The tags that every such word has.</summary>
    [Authored] private WordTagData[] _relatedTags = [];

    public new GameText Name => _name;

    public WordTagData[] WordTags => _relatedTags;
}
