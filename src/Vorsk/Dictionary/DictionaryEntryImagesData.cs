/// <summary>The pictures of words.</summary>
public sealed class DictionaryEntryImagesData : DataAsset
{
    [Authored] private DictionaryEntryImage[] _images = [];

    private Dictionary<string, DictionaryEntryImage>? _byKey;

    /// <summary>The first picture of the word.</summary>
    public DictionaryEntryImage? GetImageElement(string key)
    {
        if (_byKey == null)
        {
            _byKey = new(_images.Length);
            foreach (var image in _images)
                _byKey.TryAdd(image.Key, image);
        }

        return _byKey.GetValueOrDefault(key);
    }

    public Sprite? GetImage(string key) => GetImageElement(key)?.Image;

    protected override void OnLoaded() => _byKey = null;
}

/// <summary>The picture of a word. An ambiguous picture could also mean other words, so it is not used in questions.</summary>
public sealed record DictionaryEntryImage(string Key, Sprite Image, bool IsAmbiguous = false);
