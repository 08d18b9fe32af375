using Tools;

/// <summary>A class of words that share their set of forms: verbs, です, i-adjectives or na-adjectives.</summary>
public sealed class ConjugableEntryType : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private GameText _name = new();
    /// <summary>The tags added to every word of this type.</summary>
    [Authored] private WordTagData[] _relatedTags = [];
    [Authored] private ConjugableDictionaryVariable _conjugatedDictionary = null!;

    public string Key => _key;

    public new string Name => _name;

    public WordTagData[] WordTags => _relatedTags;

    public char DictionaryTag => _conjugatedDictionary.DictionaryTag;

    public string AudioFolder => _conjugatedDictionary.AudioFolder;
}

/// <summary>A group of verbs that conjugate by the same rule, such as godan verbs.</summary>
public sealed class ConjugableEntryCategory : DataAsset
{
    [Authored] private GameText _name = new();
    /// <summary>The tags added to every word of this category.</summary>
    [Authored] private WordTagData[] _relatedTags = [];

    public new GameText Name => _name;

    public WordTagData[] WordTags => _relatedTags;
}
