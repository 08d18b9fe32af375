using System.Text;
using Japanese;

/// <summary>
/// What the player searches for. Accents and ligatures make no difference, nor does the way in which a word's romaji is written:
/// koohii and ko-hi- find コーヒー, kinyoubi and kinnyoubi 金曜日, konnichiwa and konnichiha こんにちは.
/// </summary>
public sealed class SearchedText
{
    private const string LongVowels = "āīūēō";

    private static readonly string[] SmallWords = ["to ", "se ", "s'"];

    private readonly string _text;
    private readonly string _sound;
    private readonly string _kana;

    public SearchedText(string typed)
    {
        typed = typed.Trim();
        _text = Simplify(typed);
        _sound = GetSound(typed.ToLowerInvariant());
        _kana = _text.ToHiragana();
    }

    public static SearchedText Nothing { get; } = new("");

    public bool IsEmpty => _text.Length == 0;

    public bool Contains(char character) => _text.Contains(character);

    public bool IsIn(string text) => Simplify(text).Contains(_text, StringComparison.Ordinal);

    public bool IsIn(JapaneseWord word) => Fits(word, static (text, part) => text.Contains(part, StringComparison.Ordinal));

    /// <summary>0 for what is called exactly so, 1 if a name or meaning begins so, 2 for all else.</summary>
    public int GetDistance(JapaneseWord word, string meaning)
    {
        var meanings = Simplify(meaning).Split([',', ';', '/', '('], StringSplitOptions.TrimEntries);
        return IsCalled(static (text, name) => text == name) ? 0
            : IsCalled(static (text, beginning) => text.StartsWith(beginning, StringComparison.Ordinal)) ? 1
            : 2;

        bool IsCalled(Func<string, string, bool> compare) =>
            Fits(word, compare) || Array.Exists(meanings, one => compare(one, _text) || compare(WithoutSmallWord(one), _text));
    }

    /// <summary>In lower case, without accents and ligatures. Kana keep their dots.</summary>
    public static string Simplify(string text)
    {
        text = text.ToLowerInvariant();
        if (!text.AsSpan().ContainsAnyInRange('\u00C0', '\u024F'))
            return text;

        var simple = new StringBuilder(text.Length + 1);
        foreach (var character in text)
            if (character is < '\u00C0' or > '\u024F')
                simple.Append(character);
            else
                simple.Append(character switch
                {
                    'œ' => "oe",
                    'æ' => "ae",
                    _ => character.ToString().Normalize(NormalizationForm.FormD)[..1],
                });

        return simple.ToString();
    }

    private bool Fits(JapaneseWord word, Func<string, string, bool> compare) =>
        compare(word.Word, _text)
        || compare(word.Reading, _text)
        || compare(Tarnwick.KanaTools.KatakanaToHiragana(word.Reading), _kana)
        || compare(GetSound(word), _sound);

    /// <summary>The romaji of what is said, so は is "wa" where it is said so.</summary>
    private static string GetSound(JapaneseWord word) => GetSound(
        word.IsHaException() ? word.Reading.Replace('は', 'わ').GetRomanji()
        : word.IsHeException() ? word.Reading.Replace('へ', 'え').GetRomanji()
        : word.Romanji);

    /// <summary>
    /// Romaji in which a long vowel is always two equal letters, and ん always one n: learners write it as n, nn or n'.
    /// </summary>
    private static string GetSound(string romaji)
    {
        var sound = new StringBuilder(romaji.Length + 2);
        foreach (var letter in romaji)
        {
            var last = sound.Length > 0 ? sound[^1] : ' ';
            if (letter is '-' or 'ー')
                sound.Append(last);
            else if (LongVowels.IndexOf(letter) is >= 0 and var vowel)
                sound.Append("aiueo"[vowel], 2);
            else if (letter != '\'' && (letter, last) != ('n', 'n'))
                sound.Append((letter, last) == ('u', 'o') ? 'o' : letter);
        }

        return sound.ToString();
    }

    private static string WithoutSmallWord(string meaning)
    {
        foreach (var small in SmallWords)
            if (meaning.StartsWith(small, StringComparison.Ordinal))
                return meaning[small.Length..];

        return meaning;
    }
}
