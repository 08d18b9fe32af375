/*
 * Turns each row of a tab-separated table into an ExempleSentence. GenerateDictionaryEntry splits
 * the row and uses the other methods to read or convert single values. The meaning is read in the
 * current language and stored, so sentences have to be generated again after a language change.
 */
using System.Globalization;
using Localization;
using Tools;

/// <summary>The table of all example sentences.</summary>
public sealed class ExempleSentencesData : CSVLocalizedDictionaryData
{
    public const string SentenceKey = "sentence";
    public const string WordKey = "word";
    public const string UnlockKey = "unlock";
    public const string MeaningKey = "meaning";
    public const string PolitnessKey = "politness";
    public const string ContractedKey = "contracted";

    protected override char Separator => '\t';

    public string GetMeaning(string[] splitContent) => GetLocalizedContent(MeaningKey, splitContent);

    /// <summary>
    /// Another value, an empty cell included, gives null and so no note on politeness.
    /// </summary>
    public LocalizedString? GetMeaningSuffix(string[] splitContent) => GetStringContent(PolitnessKey, splitContent) switch
    {
        "Casual" => new("Politeness/Casual"),
        "Formal" => new("Politeness/Formal"),
        _ => null,
    };

    /// <summary>Sentences have numbers as their keys.</summary>
    public int GetDisplayOrder(string key) => int.Parse(key, CultureInfo.InvariantCulture);

    protected override object GenerateDictionaryEntry(string key, string content)
    {
        var cells = content.Split(Separator);
        var (sentence, mainWord) = (new JapaneseSentence(GetStringContent(SentenceKey, cells)), GetStringContent(WordKey, cells));
        var words = sentence.ExtractDictionaryEntryKeys(includeFixedBlocked: true);
        // Makes sure the main word is listed even if the extraction doesn't yield it, as sentences
        // are found by word through this set. A repeat changes nothing.
        words.Add(mainWord);
        return new ExempleSentence(
            key, GetDisplayOrder(key), GetMeaning(cells), sentence, GetStringContent(UnlockKey, cells), mainWord, words,
            GetMeaningSuffix(cells), GetBoolContent(ContractedKey, cells));
    }
}
