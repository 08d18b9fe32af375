/// <summary>Maps the world's sprites to the words that they depict.</summary>
public sealed class SpriteVocabularyListData : DataAsset
{
    [Authored] private SpriteWithVocabulary[] _data = [];

    private Dictionary<Sprite, string>? _dictionary;

    /// <summary>The key of the word; empty for a sprite without one.</summary>
    public string GetWordKey(Sprite? sprite)
    {
        if (_dictionary == null)
        {
            _dictionary = [];
            foreach (var entry in _data)
                _dictionary[entry.Sprite] = entry.WordKey;
        }

        return sprite != null && _dictionary.TryGetValue(sprite, out var key) ? key : "";
    }
}

public sealed record SpriteWithVocabulary(Sprite Sprite, string WordKey);
