/// <summary>One kanji of the dictionary, with its texts in the language that was current when it was built.</summary>
public sealed record KanjiEntry(
    char Kanji,
    string JLPT,
    int Stroke,
    /// <summary>"1" to "6", then "J1" to "J3".</summary>
    string SchoolGrade,
    /// <summary>The frequency rank; the most common kanji has the lowest number.</summary>
    int Frequency,
    /// <summary>3 for kanji that are used often, and less for rare ones.</summary>
    int FrequencyInt,
    int Index,
    string Meaning,
    /// <summary>Kanji that look like this one.</summary>
    char[] SimilarKanjis);
