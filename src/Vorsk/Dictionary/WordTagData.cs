using Tools;

/// <summary>Something that many words have in common, such as a theme.</summary>
public sealed class WordTagData : DataAsset
{
    /// <summary>What the word table calls it.</summary>
    [Authored] private string _key = null!;
    [Authored] private GameText _text = new();

    public string Key => _key;

    public GameText GameText => _text;

    public string Text => _text;
}

/// <summary>Every tag of the game.</summary>
public sealed class WordTagDataList : StaticDataHolder<WordTagData[]>
{
    public WordTagData? Get(string key)
    {
        foreach (var tag in Value)
            if (tag.Key == key)
                return tag;

        return null;
    }
}
