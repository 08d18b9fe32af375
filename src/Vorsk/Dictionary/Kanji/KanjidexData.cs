/*
 * Turns each row of the tab-separated kanji table into a KanjiEntry, looking cells up by header
 * name, so the header constants must match the table's header row.
 */
using Tools;

/// <summary>The table of all kanji.</summary>
public sealed class KanjidexData : CSVLocalizedDictionaryData
{
    public const string JLPTKey = "JLPT";
    public const string StrokeKey = "Stroke";
    public const string SchoolKey = "School";
    public const string FrequencyKey = "Frequency";
    public const string IndexKey = "Index";
    public const string MeaningKey = "Meaning";
    public const string SimilarKanjiKey = "Similar";

    protected override char Separator => '\t';

    /// <summary>
    /// Each character of the cell is one kanji, without separators; an empty cell gives an empty
    /// array.
    /// </summary>
    public static char[] GetRessemblingKanjis(string content) => content.ToCharArray();

    protected override object GenerateDictionaryEntry(string key, string content)
    {
        var cells = content.Split(Separator);
        // The rank is stored and also reduced to marks: rank 1 gives 3, rank 1800 gives 2, rank
        // 3600 gives 1.
        var frequency = GetIntContent(FrequencyKey, cells);
        return new KanjiEntry(
            key[0],
            GetStringContent(JLPTKey, cells),
            GetIntContent(StrokeKey, cells),
            GetStringContent(SchoolKey, cells),
            frequency,
            KanjiEntryUtils.GetFrequencyInt(frequency),
            GetIntContent(IndexKey, cells),
            GetLocalizedContent(MeaningKey, cells),
            GetRessemblingKanjis(CellAt(GetHeaderIndex(SimilarKanjiKey), cells)));
    }
}
