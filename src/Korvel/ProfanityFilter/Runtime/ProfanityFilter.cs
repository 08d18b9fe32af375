/*
 * Masks listed words in a text. The lists are split into words once, at construction; each call of
 * Filter then builds one regular expression per word and runs it over the whole text, so the cost
 * grows with both.
 */
using System.Text.RegularExpressions;

namespace Profanity;

/// <summary>Masks listed words with asterisks, also inside longer words and when digits or symbols stand for their letters.</summary>
public sealed class ProfanityFilter(IEnumerable<string> lists)
{
    private readonly string[] _badWords = GetBadWordsList(lists);

    public ProfanityFilter(ProfanityFilterSources sources) : this(sources.GetSources()) { }

    /// <summary>
    /// Empty lines must go: an empty word gives a pattern that can match nothing at all, and
    /// string.Replace throws on an empty search text.
    /// </summary>
    public static string[] GetBadWordsList(IEnumerable<string> lists) =>
        [.. lists.SelectMany(static list => list.Split('\n')).Distinct().Where(static word => word.Length > 0)];

    /// <summary>
    /// Turns each letter into a group of its look-alikes, so "cat" also finds "k@7". Only
    /// lower-case letters have look-alikes.
    /// </summary>
    public static string ExpandBadWordToIncludeIntentionalMisspellings2(string word) => string.Concat(word.Select(static letter => letter switch
    {
        'a' => "[aA@]",
        'b' => "[bBI3l3i3]",
        'c' or 'k' => @"(?:[cC\(]|[kK])",
        'e' => "[eE3]",
        'f' => "(?:[fF]|[pP][hH])",
        'g' => "[gG6]",
        'i' => "[iIl!1]",
        'l' => "[lL1!i]",
        'o' => "[oO0]",
        'q' => "[qQ9]",
        's' => "[sS$5]",
        't' => "[tT7]",
        'u' => "[uUvV]",
        'v' => "[vVuU]",
        'w' => "[wWvvVV]",
        'z' => "[zZ2]",
        >= 'a' and <= 'z' => $"[{letter}{char.ToUpperInvariant(letter)}]",
        _ => $"[{letter}]",
    }));

    public static string ReplaceBadWords2(string data, string[] badWords, out int badWordCount)
    {
        var result = data;
        badWordCount = 0;
        foreach (var word in badWords)
        {
            var pattern = $@"(\s*)({ExpandBadWordToIncludeIntentionalMisspellings2(word)})(\s*|[!?.])";
            foreach (Match match in Regex.Matches(data, pattern, RegexOptions.IgnoreCase | RegexOptions.CultureInvariant))
            {
                // The mask is as long as the matched text, not the listed word: for "fat", the
                // text "phat" becomes four asterisks. The surrounding spaces are put back.
                result = result.Replace(match.Value, match.Groups[1].Value + new string('*', match.Groups[2].Length) + match.Groups[3].Value, StringComparison.Ordinal);
                badWordCount++;
            }
        }

        return result;
    }

    public string Filter(string data) => Filter(data, out _);

    public string Filter(string data, out int badWordCount) => ReplaceBadWords2(data, _badWords, out badWordCount);
}
