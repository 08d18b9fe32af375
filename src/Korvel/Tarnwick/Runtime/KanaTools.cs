using Tools;

namespace Tarnwick;

/// <summary>Converts between Latin spelling, hiragana and katakana, and tells these scripts apart.</summary>
public sealed class KanaTools
{
    private const int UppercaseStart = 'A';
    private const int UppercaseEnd = 'Z';
    private const int HiraganaStart = 0x3041;
    private const int HiraganaEnd = 0x3096;
    private const int KatakanaStart = 0x30A1;
    private const int KatakanaEnd = 0x30FA;
    private const int FromHiraganaToKatakana = 0x60;
    private const char LongVowel = 'ー';

    /// <summary>Conversions of texts up to this length allocate nothing but their result.</summary>
    private const int ShortText = 256;

    private bool _imeMode;
    private bool _useObsoleteKana;

    /// <summary>In IME mode, n followed by an apostrophe becomes ん.</summary>
    public KanaTools UseIme(bool mode)
    {
        _imeMode = mode;
        return this;
    }

    /// <summary>The spellings wi and we give ゐ and ゑ.</summary>
    public KanaTools UseObsoleteKana(bool flag)
    {
        _useObsoleteKana = flag;
        return this;
    }

    /// <summary>
    /// Converts the complete syllables of a text that is still being typed. Existing kana are kept, so that the whole text can be
    /// converted again after each letter. The result is hiragana unless <paramref name="katakana"/> is set.
    /// </summary>
    public string OnTheFlyToKana(string input, bool hiragana, bool katakana)
    {
        var kana = RomajiToKana(input, ignoreCase: true);
        return katakana ? HiraganaToKatakana(kana) : kana;
    }

    /// <summary>Texts of mixed scripts stay as they are.</summary>
    public string ToHiragana(string input)
    {
        if (IsRomaji(input))
            return RomajiToHiragana(input);

        return IsKatakana(input) ? KatakanaToHiragana(input) : input;
    }

    /// <summary>Texts of mixed scripts stay as they are.</summary>
    public string ToKatakana(string input)
    {
        if (IsHiragana(input))
            return HiraganaToKatakana(input);

        return IsRomaji(input) ? HiraganaToKatakana(RomajiToHiragana(input)) : input;
    }

    public string ToRomaji(string input) => HiraganaToRomaji(input);

    /// <summary>Syllables that begin with a capital become katakana.</summary>
    public string ToKana(string input) => RomajiToKana(input, ignoreCase: false);

    public string RomajiToHiragana(string romaji) => RomajiToKana(romaji, ignoreCase: true);

    /// <summary>Unless the case is ignored, syllables that begin with a capital become katakana.</summary>
    public string RomajiToKana(string romaji, bool ignoreCase)
    {
        // No spelling is shorter than its kana.
        var output = romaji.Length <= ShortText ? stackalloc char[romaji.Length] : new char[romaji.Length];
        var length = 0;
        for (var rest = romaji.AsSpan(); rest.Length > 0;)
        {
            var kana = TakeSyllable(rest, out var taken);
            if (kana == null)
                output[length++] = ConvertPunctuation(rest[0]);

            var isKatakana = !ignoreCase && IsCharInRange(rest[0], UppercaseStart, UppercaseEnd);
            foreach (var character in kana.AsSpan())
                output[length++] = isKatakana ? ToKatakana(character) : character;
            rest = rest[taken..];
        }

        return ToText(output[..length], romaji);
    }

    /// <summary>Also accepts katakana. Other characters are left unchanged.</summary>
    public string HiraganaToRomaji(string hira)
    {
        if (IsRomaji(hira))
            return hira;

        // No kana has more than three letters.
        var output = hira.Length <= ShortText ? stackalloc char[hira.Length * 3] : new char[hira.Length * 3];
        var length = 0;
        var isDoubled = false;
        Span<char> pair = stackalloc char[2];
        for (var rest = hira.AsSpan(); rest.Length > 0;)
        {
            var taken = Math.Min(2, rest.Length);
            rest[..taken].CopyTo(pair);
            if (IsCharKatakana(pair[0]) && IsCharKatakana(pair[taken - 1]))
                (pair[0], pair[taken - 1]) = (ToHiragana(pair[0]), ToHiragana(pair[taken - 1]));

            if (!KanaToRomaji.TryGet(pair[..taken], out var romaji) && taken == 2)
            {
                taken = 1;
                pair[0] = ToHiragana(pair[0]);
                if (pair[0] == 'っ')
                {
                    isDoubled = true;
                    rest = rest[1..];
                    continue;
                }

                KanaToRomaji.TryGet(pair[..1], out romaji);
            }

            if (romaji == null)
                output[length++] = pair[0];
            else if (isDoubled && romaji.Length > 0)
            {
                output[length++] = romaji[0];
                isDoubled = false;
            }

            romaji.AsSpan().CopyTo(output[length..]);
            length += romaji?.Length ?? 0;
            rest = rest[taken..];
        }

        return ToText(output[..length], hira);
    }

    public static string HiraganaToKatakana(string hira) =>
        hira.HasAnyBetween(HiraganaStart, HiraganaEnd)
            ? string.Create(hira.Length, hira, static (characters, text) =>
            {
                for (var i = 0; i < characters.Length; i++)
                    characters[i] = ToKatakana(text[i]);
            })
            : hira;

    public static string KatakanaToHiragana(string kata) =>
        kata.HasAnyBetween(KatakanaStart, KatakanaEnd)
            ? string.Create(kata.Length, kata, static (characters, text) =>
            {
                for (var i = 0; i < characters.Length; i++)
                    characters[i] = ToHiragana(text[i]);
            })
            : kata;

    public bool IsHiragana(string input) => All(input, IsCharHiragana);

    public bool IsKatakana(string input) => All(input, IsCharKatakana);

    public bool IsKana(string input) => All(input, static character => IsCharHiragana(character) || IsCharKatakana(character));

    /// <summary>True for any text that contains no kana.</summary>
    public bool IsRomaji(string input) => All(input, static character => !IsCharHiragana(character) && !IsCharKatakana(character));

    /// <summary>True when the test holds for each character by itself.</summary>
    public static bool AllTrue(string stringToCheck, Func<string, bool> predicate) =>
        All(stringToCheck, character => predicate(character.ToString()));

    public static bool IsCharHiragana(char chr) => IsCharInRange(chr, HiraganaStart, HiraganaEnd);

    public static bool IsCharKatakana(char chr) => IsCharInRange(chr, KatakanaStart, KatakanaEnd) || chr == LongVowel;

    public bool IsCharKana(char chr) => IsCharHiragana(chr) || IsCharKatakana(chr);

    public static bool IsCharInRange(char chr, int start, int end) => start <= chr && chr <= end;

    public static bool IsCharVowel(char chr, bool includeY) => chr is 'a' or 'e' or 'i' or 'o' or 'u' || (includeY && chr == 'y');

    public static bool IsCharConsonant(char chr, bool includeY) =>
        chr is >= 'a' and <= 'z' && !IsCharVowel(chr, includeY: true) || (includeY && chr == 'y');

    /// <summary>The Japanese form of a comma, a full stop or a hyphen; an ideographic space becomes a plain one.</summary>
    public static string ConvertPunctuation(string input) =>
        input.Length == 1 && ConvertPunctuation(input[0]) is var converted && converted != input[0] ? converted.ToString() : input;

    private static char ConvertPunctuation(char character) => character switch
    {
        '\u3000' => ' ',
        ',' => '、',
        '.' => '。',
        '-' => LongVowel,
        _ => character,
    };

    /// <summary>The kana of the longest spelling at the start of the text, and its length; null if no spelling matches.</summary>
    private string? TakeSyllable(ReadOnlySpan<char> text, out int taken)
    {
        Span<char> letters = stackalloc char[Math.Min(4, text.Length)];
        text[..letters.Length].ToLowerInvariant(letters);

        // Only the small tsu has a spelling of four letters.
        taken = letters is ['l' or 'x', 't', 's', _] ? 4 : Math.Min(3, letters.Length);
        for (; taken > 0; taken--)
        {
            var key = letters[..taken];
            if (_imeMode && key is "n'" or "n’")
                return "ん";

            if (IsSyllabicN(key))
            {
                taken = 1;
                return "ん";
            }

            if (taken > 1 && key[0] != 'n' && text[0] == text[1] && IsCharConsonant(key[0], includeY: true))
            {
                taken = 1;
                return "っ";
            }

            if (_useObsoleteKana && key is "wi" or "we")
                return key[1] == 'i' ? "ゐ" : "ゑ";

            if (Tarnwick.RomajiToKana.TryGet(key, out var kana))
                return kana;
        }

        taken = 1;
        return null;
    }

    /// <summary>True if the letters after an n show that it is the syllable ん.</summary>
    private static bool IsSyllabicN(ReadOnlySpan<char> key) =>
        key is ['n', var second, var third]
        && IsCharConsonant(second, includeY: false)
        && (IsCharVowel(third, includeY: true) || (third != 'n' && IsCharConsonant(third, includeY: false)));

    private static char ToKatakana(char character) =>
        IsCharHiragana(character) ? (char)(character + FromHiraganaToKatakana) : character;

    private static char ToHiragana(char character) =>
        IsCharInRange(character, KatakanaStart, KatakanaEnd) ? (char)(character - FromHiraganaToKatakana) : character;

    private static bool All(string text, Func<char, bool> predicate)
    {
        foreach (var character in text)
            if (!predicate(character))
                return false;

        return true;
    }

    /// <summary>Returns the original string if conversion changed nothing, to avoid an allocation.</summary>
    private static string ToText(ReadOnlySpan<char> converted, string original) =>
        converted.SequenceEqual(original) ? original : converted.ToString();
}
