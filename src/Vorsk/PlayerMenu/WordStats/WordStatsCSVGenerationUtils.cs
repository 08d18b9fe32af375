/*
 * Builds one line for each saved word that the dictionary knows, under a header line.
 * GenerateWordStatsCSV joins the lines and ends each with a line break.
 */
using Tools;

/// <summary>Writes the review history of every word as semicolon-separated values.</summary>
public static class WordStatsCSVGenerationUtils
{
    public const string Separator = ";";

    /// <summary>
    /// The names must stay in the order of the values in GenerateWordStatsCSVRow.
    /// </summary>
    public static string[] GetWordStatsCSVHeader() =>
        ["word", "altDef", "unlocked", "lastReview", "mastery", "isDifficult", "isMastered", "nReviews", "nMistakes"];

    public static string GenerateWordStatsCSVRow(WordToLearn wordToLearn, DictionaryEntry entry)
    {
        var history = wordToLearn.GetReviewHistory();
        // Without reviews there is no last one: its date becomes an empty field and the mastery 0,
        // so the columns stay aligned.
        var last = history.GetLastElement();
        return string.Join(
            Separator,
            entry.Word.Word,
            entry.ShortDefinition,
            wordToLearn.DiscoveredDate.ToInvariantShortString(),
            last?.Date.ToInvariantShortString(),
            (last?.FloatMasteryLevel ?? 0).ToString("F2", Culture.Device),
            wordToLearn.IsDifficultWord(),
            wordToLearn.IsMastered(),
            history.Count,
            history.Count(static review => !review.Success));
    }

    /// <summary>
    /// Words missing from the dictionary become null, which OfType drops.
    /// </summary>
    public static string GenerateWordStatsCSV(LearningWordsSaveDataHolder saveData, JapaneseWordDictionary dictionary) => string.Concat(saveData.GetAll()
        .Select(word => dictionary.Get(word.Key) is { } entry ? GenerateWordStatsCSVRow(word, entry) : null)
        .OfType<string>()
        .Prepend(string.Join(Separator, GetWordStatsCSVHeader()))
        .Select(static row => row + Environment.NewLine));
}
