using System.Buffers;
using System.Text;

namespace Japanese;

/// <summary>Romaji in which a long vowel is always two equal letters, and ん always one n: learners write it as n, nn or n'.</summary>
public static class SpokenRomaji
{
    private const string LongVowels = "āīūēō";

    private static readonly SearchValues<char> RespelledLetters = SearchValues.Create(LongVowels + "-ー'");

    /// <summary>What is said, so は is "wa" where it is said so.</summary>
    public static string Of(JapaneseWord word) => Simplify(
        word.IsHaException() ? word.Reading.Replace('は', 'わ').GetRomanji()
        : word.IsHeException() ? word.Reading.Replace('へ', 'え').GetRomanji()
        : word.Romanji);

    public static string Simplify(string romaji)
    {
        if (!romaji.AsSpan().ContainsAny(RespelledLetters) && !romaji.Contains("nn", StringComparison.Ordinal) && !romaji.Contains("ou", StringComparison.Ordinal))
            return romaji;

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
}
