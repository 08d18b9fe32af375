using Tools;

/// <summary>Maps localization keys to Japanese words, which replace the translation once the player has discovered them.</summary>
public sealed class LocalizationAndJapaneseWordMappingData : DataAsset
{
    [Authored] private GameTextDictionaryVariable _localizationData = null!;
    [Authored] private JapaneseWordDictionary _japaneseDictionary = null!;
    [Authored] private WordsSavedDataHolder _wordsSaveData = null!;
    [Authored] private Mapping[] _keys = [];

    private readonly Dictionary<string, Mapping> _dictionary = [];

    /// <summary>The Japanese word for the key, if the player has discovered it.</summary>
    public IGameText? GetTextFromLocalizationKey(string localizationKey) =>
        !_dictionary.TryGetValue(localizationKey, out var mapping) || !_wordsSaveData.IsDiscovered(mapping.JapaneseWordKey)
            ? _localizationData.GetText(localizationKey)
            : mapping.OverrideText ?? _japaneseDictionary.GetText(mapping.JapaneseWordKey);

    protected override void OnLoaded()
    {
        _dictionary.Clear();
        foreach (var mapping in _keys)
            _dictionary[mapping.LocalizedKey] = mapping;
    }

    public sealed record Mapping(string LocalizedKey, string JapaneseWordKey, GameText? OverrideText = null);
}
