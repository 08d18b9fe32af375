/*
 * Turns each row of a tab-separated table into an NPCNameModel that keeps the row's key, which the
 * model later uses for its voice clip and link.
 */
using Tools;

/// <summary>The table of the characters' names.</summary>
public sealed class NPCNameDictionaryData : CSVDictionaryData
{
    public const string WordHeaderKey = "Word";
    public const string FuriganaHeaderKey = "Furigana";

    protected override char Separator => '\t';

    protected override object GenerateDictionaryEntry(string key, string content)
    {
        var cells = content.Split(Separator);
        return new NPCNameModel(key, GetStringContent(WordHeaderKey, cells), GetStringContent(FuriganaHeaderKey, cells));
    }
}
