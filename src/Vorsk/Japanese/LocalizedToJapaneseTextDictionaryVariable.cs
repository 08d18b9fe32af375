using Tools;

/// <summary>Texts that turn into Japanese words as soon as the player knows these.</summary>
public sealed class LocalizedToJapaneseTextDictionaryVariable : GameTextDictionaryVariable
{
    [Authored] private LocalizationAndJapaneseWordMappingData _mappingData = null!;

    public override IGameText? GetText(string? key) => string.IsNullOrEmpty(key) ? null : _mappingData.GetTextFromLocalizationKey(key);
}
