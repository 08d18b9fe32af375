using Tools;

/// <summary>A tag that groups words, such as a theme.</summary>
public sealed class WordTagData : DataAsset
{
    /// <summary>The key used in the word table.</summary>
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
