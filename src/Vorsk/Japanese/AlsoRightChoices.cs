using System.Text.RegularExpressions;

/// <summary>
/// The choices that a teacher would accept too, so that no question offers them as wrong. A row is for the answer of one gap in a sentence
/// (<c>110/で</c>), for a word wherever it is asked by its meaning (<c>K00585/おさけ</c>), or for its picture (<c>K00444</c>); answers and
/// choices are written as they are read. Only a row for a writing (<c>K00439/暖かい</c>) lists other writings.
/// </summary>
public sealed partial class AlsoRightChoices : DataAsset, ICheckedContent
{
    private const string Choices = "AlsoRight";

    [Authored] private Table _table = null!;
    [Authored] private Table _sentences = null!;
    [Authored] private Table _words = null!;

    public string[] OfGap(string sentenceKey, string answer) => Read(_table.Find($"{sentenceKey}/{answer}"));

    public string[] OfMeaning(string wordKey, string answer) => Read(_table.Find($"{wordKey}/{answer}"));

    public string[] OfPicture(string wordKey) => Read(_table.Find(wordKey));

    /// <summary>True if the picture of one word shows the other as well.</summary>
    public bool FitsPictureOf(DictionaryEntry pictured, DictionaryEntry word) => OfPicture(pictured.Key).Contains(word.Reading);

    /// <summary>True if a card with the picture or the meaning of one word could belong to the other.</summary>
    public bool CanBeConfused(DictionaryEntry one, DictionaryEntry other) =>
        one.Reading == other.Reading || one.Word.Word == other.Word.Word || one.Definition == other.Definition || (one.Image != null && one.Image == other.Image)
        || Fits(one, other) || Fits(other, one);

    IEnumerable<(string Field, string Fault)> ICheckedContent.FindFaults()
    {
        foreach (var row in _table.Rows)
        {
            var gap = Gap().Match(row.Key);
            var key = gap.Success ? gap.Groups[1].Value : row.Key;
            var table = gap.Success && _words.Find(key) == null ? _sentences : _words;
            if (table.Find(key) == null)
                yield return (nameof(_table), $"{_table.Path}.tsv line {row.Line}: \"{key}\" is no key of {table.Path}{Spelling.Suggest(key, table.Rows.Select(static known => known.Key))}");
            if (Read(row).Length == 0)
                yield return (nameof(_table), $"{_table.Path}.tsv line {row.Line}: \"{row.Key}\" lists no choice.");
        }
    }

    private bool Fits(DictionaryEntry shown, DictionaryEntry word) =>
        shown.SynonymKeys.Contains(word.Key) || FitsPictureOf(shown, word) || OfMeaning(shown.Key, shown.Reading).Contains(word.Reading);

    private static string[] Read(TableRow? row) => row?[Choices].Split(',', StringSplitOptions.RemoveEmptyEntries) ?? [];

    [GeneratedRegex("^(.*)/.+$")]
    private static partial Regex Gap();
}
