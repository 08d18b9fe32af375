namespace Japanese;

/// <summary>A written word with its reading. In a compound of several words, all fields separate them with "/".</summary>
public class JapaneseWord : IExceptionInKanaPronunciation
{
    public readonly string Reading;

    /// <summary>The word with its readings in brackets; may be empty.</summary>
    public readonly string Furigana;

    public readonly string Word;

    private string? _romanji, _sound;

    public JapaneseWord(string word, string? furigana) =>
        (Reading, Furigana, Word) = (FuriganaUtils.GetReading(word, furigana), furigana ?? "", word);

    protected JapaneseWord(JapaneseWord word) => (Reading, Furigana, Word) = (word.Reading, word.Furigana, word.Word);

    /// <summary>Readings that are as right as <see cref="Reading"/>, such as しち for 七 (なな).</summary>
    public string[] OtherReadings { get; init; } = [];

    /// <summary>All right readings, the taught one first.</summary>
    public string[] Readings => [Reading, .. OtherReadings];

    public string Romanji => string.IsNullOrEmpty(_romanji) ? _romanji = Reading.GetRomanji() : _romanji;

    /// <summary>The <see cref="SpokenRomaji"/> of the word.</summary>
    public string Sound => _sound ??= SpokenRomaji.Of(this);

    /// <summary>True for a word that is written in kana only.</summary>
    public bool IsReadingSameAsWord => Reading == Word;

    public bool HasKanji => !IsReadingSameAsWord;

    public bool IsSingleKanjiWord => Word.Length == 1 && HasKanji;

    /// <summary>True when no kana of the reading is written in the word.</summary>
    public bool IsFullKanjiWord => !Word.AsSpan().ContainsAny(Reading);

    public bool IsKatakanaWord => Word.Length > 0 && Word[0].IsKatakana();

    public bool IsEqualTo(string str) => str == Word;

    /// <summary>The word as label markup, optionally with its readings above the kanji.</summary>
    public string ToDisplayString(bool showFurigana) =>
        showFurigana && Furigana.Length > 0 ? FuriganaUtils.FormatAllFurigana(Furigana, true) : Word;

    /// <summary>
    /// The other readings of a conjugated form of this word: since 開く is あく or ひらく, 開きます is あきます or ひらきます. Only the taught
    /// reading turns く into っ: 行って is いって, never ゆって.
    /// </summary>
    public string[] GetOtherReadings(JapaneseWord form)
    {
        if (OtherReadings.Length == 0 || Reading[^1] == 'く' && form.Reading[Reading.Length - 1] == 'っ')
            return [];

        return Array.ConvertAll(OtherReadings, other =>
        {
            var ending = 0;
            while (ending < Math.Min(other.Length, Reading.Length) && other[^(ending + 1)] == Reading[^(ending + 1)])
                ending++;
            return other[..^ending] + form.Reading[(Reading.Length - ending)..];
        });
    }

    public bool IsHaException() => WordPronunciationExceptions.IsHaException(Word);

    public bool IsHeException() => WordPronunciationExceptions.IsHeException(Word);

    public override string ToString() => Word;

    public static implicit operator string(JapaneseWord word) => word.ToString();
}
