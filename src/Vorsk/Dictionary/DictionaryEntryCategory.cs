/// <summary>The categories of the word table that get special handling.</summary>
public static class DictionaryEntryCategory
{
    /// <summary>
    /// Compared with the Category cell by exact, case-sensitive match, so each value must equal the
    /// table's spelling.
    /// </summary>
    public const string Town = "TownNames";
    public const string Prefecture = "PrefectureNames";
    public const string JapaneseName = "JapaneseProperNouns";
    public const string Particle = "particle";
    public const string Verb = "verb";
    public const string Adjective = "adjective";
    public const string Adverb = "adverb";
    public const string Conjunction = "conjunction";

    /// <summary>
    /// DictionaryEntry.IsElligibleForTest rejects these categories, so adding one here takes its
    /// words out of tests.
    /// </summary>
    public static bool IsProperNoun(string category) => category is JapaneseName or Prefecture or Town;
}
