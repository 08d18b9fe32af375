/// <summary>One kanji of the dictionary, with its texts in the language that was current when it was built.</summary>
/// <param name="SchoolGrade">"1" to "6", then "J1" to "J3".</param>
/// <param name="Frequency">The frequency rank; the most common kanji has the lowest number.</param>
/// <param name="FrequencyInt">3 for kanji that are used often, and less for rare ones.</param>
/// <param name="SimilarKanjis">Kanji that look like this one.</param>
public sealed record KanjiEntry(
    char Kanji,
    string JLPT,
    int Stroke,
    string SchoolGrade,
    int Frequency,
    int FrequencyInt,
    int Index,
    string Meaning,
    char[] SimilarKanjis);
