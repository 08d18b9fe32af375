/// <summary>The texts that tell the player what to do with a question.</summary>
public static class TestDescriptions
{
    /// <summary>
    /// These values are slash-separated keys, not the wording itself. As constants they are copied
    /// into any assembly that uses them, so a changed key reaches such an assembly only once it is
    /// rebuilt.
    /// </summary>
    public const string Particle = "Test/Description/Particle";
    public const string SentenceOrder = "Test/Description/SentenceOrder";
    public const string WordFromImage = "Test/Description/WordFromImage";
    public const string SelectWord = "Test/Description/SelectWord";
    public const string MissingWord = "Test/Description/MissingWord";
    public const string SelectKatakanaReading = "Test/Description/SelectKatakanaReading";
    public const string SelectHiraganaReading = "Test/Description/SelectHiraganaReading";
    /// <summary>
    /// The two keys for writing a word's reading sit under "Exercice/WordReading" and end in
    /// "Description", so they can't be built from the "Test/Description/" prefix that the other
    /// keys share.
    /// </summary>
    public const string WriteKatakanaReading = "Exercice/WordReading/Katakana/Description";
    public const string WriteHiaraganaReading = "Exercice/WordReading/Hiragana/Description";
    public const string KatakanaReadingFromContext = "Test/Description/WriteKatakanaWordReadingFromContext";
    public const string HiraganaReadingFromContext = "Test/Description/WriteHiraganaWordReadingFromContext";
    public const string KatakanaMissingWord = "Test/Description/WriteMissingWordKatakana";
    public const string HiraganaMissingWord = "Test/Description/WriteMissingWordHiragana";

    /// <summary>
    /// Gives the general key for selecting a reading, not MissingWord: true yields
    /// "Test/Description/SelectHiraganaReading".
    /// </summary>
    public static string ChooseMissingWordReadingKey(bool isHiragana) => isHiragana ? SelectHiraganaReading : SelectKatakanaReading;

    public static string GetWriteWordReadingKey(bool isHiragana) => isHiragana ? WriteHiaraganaReading : WriteKatakanaReading;

    /// <summary>
    /// Unlike the choice of a missing word's reading, writing it has keys of its own, one per
    /// script.
    /// </summary>
    public static string WriteGetMissingWordReadingKey(bool isHiragana) => isHiragana ? HiraganaMissingWord : KatakanaMissingWord;

    /// <summary>
    /// False means katakana, with no third case, so the caller has to settle on one script
    /// beforehand.
    /// </summary>
    public static string GetReadingFromContextKey(bool isHiragana) => isHiragana ? HiraganaReadingFromContext : KatakanaReadingFromContext;
}
