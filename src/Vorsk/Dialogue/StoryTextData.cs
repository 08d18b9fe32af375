using Localization;
using Tools;

/// <summary>The table of all story texts: dialogue, descriptions and signs.</summary>
public sealed class StoryTextData : CSVLocalizedDictionaryData
{
    public const string JapaneseKey = "Japanese";

    /// <summary>The Japanese lines that the table refers to by key.</summary>
    [Authored] private GameTextDictionaryVariable _japaneseTexts = null!;

    protected override char Separator => '\t';

    protected override bool MakesEntriesOnDemand => true;

    protected override object GenerateDictionaryEntry(string key, string content)
    {
        var text = GetLocalizedContent(LocalizationData.TranslationHeaderKey, content);
        var japanese = GetStringContent(JapaneseKey, content.Split(Separator));
        return japanese.Length == 0 ? new LocalizedEntry(key, text) : new TranslatedLine(key, japanese, _japaneseTexts, text.ToString());
    }
}

/// <summary>A voiced Japanese line with its translation or a question below it.</summary>
public sealed class TranslatedLine(string key, string japaneseKey, GameTextDictionaryVariable japaneseTexts, string below) : IGameText
{
    public string Key => key;

    public AudioClip? Audio => Japanese?.Audio;

    private IGameText? Japanese => japaneseTexts.GetText(japaneseKey);

    public bool HasAudio() => Japanese?.HasAudio() ?? false;

    public string GetText()
    {
        var line = Japanese?.GetText() ?? "";
        return below.Length == 0 ? line : $"{line}<br>{below}";
    }
}
