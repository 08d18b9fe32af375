using Tools;

/// <summary>Says in Japanese what the player can already read, and everything else in the language of the game.</summary>
public sealed class LocalizationAndJapaneseWordMappingData : DataAsset
{
    [Authored] private GameTextDictionaryVariable _localizationData = null!;
    [Authored] private JapaneseWordDictionary _japaneseDictionary = null!;
    [Authored] private WordsSavedDataHolder _wordsSaveData = null!;
    [Authored] private Mapping[] _keys = [];

    private readonly Dictionary<string, Mapping> _dictionary = [];

    /// <summary>The word that means the text once the player has discovered it.</summary>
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
