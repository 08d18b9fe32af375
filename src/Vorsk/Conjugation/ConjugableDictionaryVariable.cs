using Tools;

/// <summary>The conjugated verbs or adjectives, by the keys of their table.</summary>
public sealed class ConjugableDictionaryVariable : DictionaryDataVariable
{
    /// <summary>The prefix of conjugated forms' keys in links and sentences.</summary>
    [Authored] private char _dictionaryTag;
    [Authored] private string _audioResourcesFolder = null!;

    public char DictionaryTag => _dictionaryTag;

    public string AudioFolder => _audioResourcesFolder;

    public ConjugationDataEntry? Get(string key) => Get<ConjugationDataEntry>(key);
}
