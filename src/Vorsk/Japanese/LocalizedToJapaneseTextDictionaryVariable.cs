using Tools;

/// <summary>Localized texts that are replaced by Japanese words once the player knows them.</summary>
public sealed class LocalizedToJapaneseTextDictionaryVariable : GameTextDictionaryVariable
{
    [Authored] private LocalizationAndJapaneseWordMappingData _mappingData = null!;

    public override IGameText? GetText(string? key) => string.IsNullOrEmpty(key) ? null : _mappingData.GetTextFromLocalizationKey(key);
}
