using System.Text;
using System.Text.RegularExpressions;
using TextTools;

namespace Japanese;

/// <summary>
/// Parses and formats text with furigana: each run of kanji is followed by its reading in brackets, as in 食[た]べ物[もの]. "/"
/// separates words, and plain spaces are ignored.
/// </summary>
public static partial class FuriganaUtils
{
    /// <summary>One reading with its brackets.</summary>
    public const string FuriganaRegexp = @"\[[^\]]*\]";

    /// <summary>The size of a reading relative to the word. All other lengths are in character heights of the word.</summary>
    public const float Size = 0.45f;

    public const float VOffset = 1;
    public const float SpaceForOneKanji = 0.73f;
    public const float SpaceForTwoKanji = 1.2f;
    public const float DeltaSpace = 0.24f;

    /// <summary>A word without furigana is its own reading.</summary>
    public static string GetReading(string word, string? furigana) => string.IsNullOrEmpty(furigana) ? word : ExtractReading(furigana);

    public static string ExtractReading(string wordWithFurigana)
    {
        var reading = wordWithFurigana.Length <= 256 ? stackalloc char[wordWithFurigana.Length] : new char[wordWithFurigana.Length];
        var length = 0;
        for (var i = 0; i < wordWithFurigana.Length; i++)
        {
            var character = wordWithFurigana[i];
            if (character == '[')
            {
                var end = wordWithFurigana.IndexOf(']', i);
                if (end < 0)
                    break;

                wordWithFurigana.AsSpan(i + 1, end - i - 1).CopyTo(reading[length..]);
                length += end - i - 1;
                i = end;
            }
            else if (character == '/' || character.IsKana())
                reading[length++] = character;
        }

        return reading[..length].SequenceEqual(wordWithFurigana) ? wordWithFurigana : reading[..length].ToString();
    }

    /// <summary>The parts of a word with their readings, in order. Kana and "/" are their own reading; kanji without a reading are skipped.</summary>
    public static List<(string Text, string Reading)> SplitIntoReadings(string furiganaStr)
    {
        var parts = new List<(string, string)>();
        var (text, reading) = (new StringBuilder(), new StringBuilder());
        var (isKanaRun, isReading) = (false, false);
        foreach (var character in furiganaStr)
        {
            if (character == ' ')
                continue;

            if (isKanaRun && !character.IsKana())
                EndPart(text);
            isKanaRun = !isReading && character.IsKana();

            if (character == '[')
                isReading = true;
            else if (character == ']')
            {
                EndPart(reading);
                isReading = false;
            }
            else if (isReading)
                reading.Append(character);
            else if (character == '/')
            {
                parts.Add(("/", "/"));
                text.Clear();
            }
            else
                text.Append(character);
        }

        if (isKanaRun)
            EndPart(text);
        return parts;

        void EndPart(StringBuilder spoken)
        {
            parts.Add((text.ToString(), spoken.ToString()));
            text.Clear();
            reading.Clear();
        }
    }

    /// <summary>Strips the bracketed readings.</summary>
    public static string HideFurigana(string str)
    {
        var word = str.Length <= 256 ? stackalloc char[str.Length] : new char[str.Length];
        var length = 0;
        for (var i = 0; i < str.Length; i++)
            if (str[i] == '[' && str.IndexOf(']', i) is >= 0 and var end)
                i = end;
            else if (str[i] != ' ')
                word[length++] = str[i];

        return length == str.Length ? str : word[..length].ToString();
    }

    /// <summary>Formats the word as label markup, with or without the readings above its kanji.</summary>
    public static string FormatAllFurigana(string str, bool show)
    {
        if (!show)
            return HideFurigana(str);

        var previous = 0;
        return Readings().Replace(str, reading =>
        {
            var nKanji = GetNKanjiBetween(previous, reading.Index, str);
            previous = reading.Index;
            return FormatFurigana(str, reading, nKanji);
        });
    }

    /// <summary>Takes the readings out of a text that is already formatted for a label.</summary>
    public static string HideFormattedFurigana(string str) => FormattedReadings().Replace(str, "");

    /// <summary>The number of kanji directly before a reading, looking no further back than the previous reading.</summary>
    public static int GetNKanjiBetween(int lastIndex, int matchIndex, string originalString)
    {
        var first = matchIndex;
        while (first > lastIndex && IsBelowReading(originalString[first - 1]))
            first--;
        return matchIndex - first;
    }

    /// <summary>Formats one reading as label markup: small, raised, and moved back over its kanji.</summary>
    public static string FormatFurigana(string str, Match furiganaMatch, int nKanji)
    {
        var reading = furiganaMatch.Value.Replace("[", "").Replace("]", "").Replace(" ", "");
        var beforeSpace = -GetBeforeSpace(furiganaMatch.Length - 2, nKanji);
        return reading
            .Size(Size)
            .VOffset(VOffset)
            .Space(beforeSpace, before: true)
            .Space(GetAfterSpace(beforeSpace, nKanji), before: false);
    }

    /// <summary>The horizontal offset from the end of the kanji back to the start of a reading of this length.</summary>
    public static float GetBeforeSpace(int furiganaLength, int nKanji) =>
        (nKanji == 2 ? SpaceForTwoKanji : SpaceForOneKanji) + (furiganaLength - 1) * DeltaSpace;

    /// <summary>The offset from the end of a reading to the end of its kanji. <paramref name="beforeSpace"/> is negative.</summary>
    public static float GetAfterSpace(float beforeSpace, int nKanji) => nKanji + beforeSpace;

    /// <summary>
    /// Builds a conjugated word, reusing the furigana of its dictionary form for their common prefix. An irregular form has its
    /// own furigana, unless it is the dictionary form.
    /// </summary>
    public static JapaneseWord GetJapaneseWord(string word, string baseFurigana, string infinitive, bool isFuriganaException)
    {
        if (isFuriganaException)
            return HideFurigana(baseFurigana) == word ? new(word, baseFurigana) : new(HideFurigana(word), word);

        if (string.IsNullOrEmpty(baseFurigana) || baseFurigana == infinitive)
            return new(word, word);

        var stem = baseFurigana[..(baseFurigana.LastIndexOf(']') + 1)];
        var writtenStem = HideFurigana(stem);
        return new(word, writtenStem.Length == 0 ? word : word.Replace(writtenStem, stem));
    }

    private static bool IsBelowReading(char character) =>
        !character.IsKana() && !character.IsNotJapaneseCharacter() && !character.IsJapanesePunctuation();

    [GeneratedRegex(FuriganaRegexp)]
    private static partial Regex Readings();

    [GeneratedRegex("<space=[^>]+>.*?<space=[^>]+>")]
    private static partial Regex FormattedReadings();
}
