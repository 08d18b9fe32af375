/*
 * Builds a Tip from each row of a tab-separated table. The text comes from the localized column,
 * with its Japanese dialogue tags filled in, and the picture is looked up in a separate asset
 * under the row's key.
 */
using Tools;

/// <summary>The table of all tips.</summary>
public sealed class TipsData : CSVLocalizedDictionaryData
{
    public const string TipKey = "Tip";
    public const string PrefectureKey = "Prefecture";
    public const string GroupKey = "Group";
    public const string OnlyInPrefectureKey = "OnlyInPrefecture";

    [Authored] private TipsImageData _tipsImages = null!;
    [Authored] private InsertJapaneseTextFormatter _japaneseTextFormatter = null!;

    protected override char Separator => '\t';

    protected override object GenerateDictionaryEntry(string key, string content)
    {
        // A plain split without regard to quotes: cells may contain commas, but a tab inside one
        // would shift the columns after it.
        var cells = content.Split(Separator);
        var (image, color) = _tipsImages.GetImage(key);
        return new Tip(
            key,
            _japaneseTextFormatter.Format(GetLocalizedContent(TipKey, cells)),
            GetIntContent(PrefectureKey, cells),
            GetIntContent(GroupKey, cells),
            GetBoolContent(OnlyInPrefectureKey, cells),
            image,
            color);
    }
}
