/// <summary>What the kanji dictionary knows about a kanji, in the language of the game at the time when it was built.</summary>
public sealed record KanjiEntry(
    char Kanji,
    string JLPT,
    int Stroke,
    /// <summary>"1" to "6", then "J1" to "J3".</summary>
    string SchoolGrade,
    /// <summary>A rank: the least number belongs to the kanji that is used most.</summary>
    int Frequency,
    /// <summary>3 for kanji that are used often, and less for rare ones.</summary>
    int FrequencyInt,
    int Index,
    string Meaning,
    /// <summary>Kanji that look like this one.</summary>
    char[] SimilarKanjis);
