using System.Text;
using Japanese;
using Tools;

/// <summary>
/// What the player searches for. Accents and ligatures make no difference, nor does the way in which a word's romaji is written:
/// koohii and ko-hi- find コーヒー, kinyoubi and kinnyoubi 金曜日, konnichiwa and konnichiha こんにちは.
/// </summary>
public sealed class SearchedText
{
    private static readonly string[] SmallWords = ["to ", "se ", "s'"];

    private readonly string _text;
    private readonly string _sound;
    private readonly string _kana;

    /// <summary>Kana and kanji have no capitals, and comparing them is much faster without looking for some.</summary>
    private readonly StringComparison _comparison;

    public SearchedText(string typed)
    {
        typed = typed.Trim();
        _text = Simplify(typed);
        _sound = SpokenRomaji.Simplify(typed.ToLowerInvariant());
        _kana = _text.ToHiragana();
        _comparison = _text.Any(char.IsAsciiLetter) ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
    }

    public static SearchedText Nothing { get; } = new("");

    public bool IsEmpty => _text.Length == 0;

    public bool Contains(char character) => _text.Contains(character);

    /// <summary>Texts without accents are compared as they are, because a search looks into every text of the dictionary.</summary>
    public bool IsIn(string text) => HasAccents(text) ? Contains(Simplify(text), _text) : text.Contains(_text, _comparison);

    public bool IsIn(JapaneseWord word) =>
        Contains(word.Word, _text) || Contains(word.Reading, _text) || Contains(GetHiragana(word), _kana) || Contains(word.Sound, _sound);

    /// <summary>0 for what is called exactly so, 1 if a name or meaning begins so, 2 for all else.</summary>
    public int GetDistance(JapaneseWord word, string meaning)
    {
        var distance = Math.Min(
            Math.Min(GetDistance(word.Word, _text), GetDistance(word.Reading, _text)),
            Math.Min(GetDistance(GetHiragana(word), _kana), GetDistance(word.Sound, _sound)));
        var meanings = Simplify(meaning).AsSpan();
        foreach (var range in meanings.SplitAny(',', ';', '/', '('))
        {
            var one = meanings[range].Trim();
            distance = Math.Min(distance, Math.Min(GetDistance(one, _text), GetDistance(WithoutSmallWord(one), _text)));
        }

        return distance;
    }

    /// <summary>In lower case, without accents and ligatures. Kana keep their dots.</summary>
    public static string Simplify(string text)
    {
        text = text.ToLowerInvariant();
        if (!HasAccents(text))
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

    private static bool HasAccents(string text) => text.HasAnyBetween('\u00C0', '\u024F');

    private static bool Contains(string text, string part) => text.Contains(part, StringComparison.Ordinal);

    private static int GetDistance(ReadOnlySpan<char> name, string searched) => !name.StartsWith(searched) ? 2 : name.Length == searched.Length ? 0 : 1;

    private static string GetHiragana(JapaneseWord word) => Tarnwick.KanaTools.KatakanaToHiragana(word.Reading);

    private static ReadOnlySpan<char> WithoutSmallWord(ReadOnlySpan<char> meaning)
    {
        foreach (var small in SmallWords)
            if (meaning.StartsWith(small))
                return meaning[small.Length..];

        return meaning;
    }
}
