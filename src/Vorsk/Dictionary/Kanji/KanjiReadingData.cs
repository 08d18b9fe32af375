using Japanese;
using Tools;

/// <summary>One way of reading a kanji.</summary>
public sealed record KanjiReadingEntry(string Key, char Kanji, string Reading, bool IsKun)
{
    public string Romanji => Reading.GetRomanji();
}

/// <summary>The table of the kanji readings that words teach.</summary>
public sealed class KanjiReadingData : CSVDictionaryData
{
    public const string KanjiKey = "Kanji";
    public const string ReadingKey = "Reading";
    public const string OnKunKey = "OnKun";
    public const string KunReading = "Kun";

    /// <summary>The reading key of words that teach their kanji without a reading.</summary>
    public const string NoReadingKey = "-1";

    protected override char Separator => '\t';

    protected override object GenerateDictionaryEntry(string key, string content)
    {
        var cells = content.Split(Separator);
        return new KanjiReadingEntry(
            key, GetStringContent(KanjiKey, cells)[0], GetStringContent(ReadingKey, cells), GetStringContent(OnKunKey, cells) == KunReading);
    }
}

public sealed class KanjiReadingDictionary : DictionaryDataVariable
{
    public KanjiReadingEntry? Get(string key) => Get<KanjiReadingEntry>(key);

    public KanjiReadingEntry[] GetValues() => [.. GetValues<KanjiReadingEntry>()];
}
