using Tarnwick;

namespace Japanese;

/// <summary>Classifies kana, kanji and punctuation, converts between scripts, and splits words into characters.</summary>
public static class JapaneseRelatedExtensions
{
    private static readonly KanaTools Converter = new KanaTools().UseIme(true);

    public static bool IsHiragana(this char c) => KanaTools.IsCharHiragana(c);

    /// <summary>The long-vowel mark is katakana too.</summary>
    public static bool IsKatakana(this char c) => KanaTools.IsCharKatakana(c);

    public static bool IsKana(this char c) => c.IsHiragana() || c.IsKatakana();

    public static bool IsKanji(this char c) => c is (>= '\u4E00' and <= '\u9FFF') or (>= '\u3400' and <= '\u4DBF');

    public static bool IsSmallKana(this char c) =>
        JapaneseConstants.SmallHiraganaList.Contains(c) || JapaneseConstants.SmallKatakanaList.Contains(c);

    public static bool IsNotJapaneseCharacter(this char c) => JapaneseConstants.NotJapaneseCharacters.Contains(c);

    public static bool IsJapanesePunctuation(this char c) => JapaneseConstants.Punctuation.Contains(c);

    public static bool IsFullHiragana(this string str) => Converter.IsHiragana(str);

    public static bool IsFullKatakana(this string str) => Converter.IsKatakana(str);

    public static bool IsKana(this string text) => Converter.IsKana(text);

    public static bool IsMixedBetweenHiraganaAndKatakana(this string str)
    {
        var (hasHiragana, hasKatakana) = (false, false);
        foreach (var character in str)
        {
            hasHiragana |= character.IsHiragana();
            hasKatakana |= character.IsKatakana();
            if (hasHiragana && hasKatakana)
                return true;
        }

        return false;
    }

    /// <summary>True for a single punctuation mark, a blank text, and the repeated marks "……", "。。。" and "？？".</summary>
    public static bool IsJapanesePunctuation(this string str) =>
        string.IsNullOrWhiteSpace(str) || str is [var mark] && mark.IsJapanesePunctuation() || str is "……" or "。。。" or "？？";

    /// <summary>True for a kana or digraph that has a romaji of its own.</summary>
    public static bool IsKanaWithUniquePronunciation(this string kana) => JapaneseConstants.TryGetSpokenKana(kana, out _);

    /// <summary>Letters that don't make a syllable yet stay, so that a text can be converted while it is typed.</summary>
    public static string ToHiragana(this string romaji) => Converter.OnTheFlyToKana(romaji, hiragana: true, katakana: false);

    /// <summary>Letters that don't make a syllable yet stay, so that a text can be converted while it is typed.</summary>
    public static string ToKatakana(this string romaji) => Converter.OnTheFlyToKana(romaji, hiragana: false, katakana: true);

    /// <summary>Also converts romaji. A text that mixes katakana with anything else stays as it is.</summary>
    public static string ConvertKatakanaToHiragana(this string katakana) => Converter.ToHiragana(katakana);

    /// <summary>The letters that write each character; see <see cref="KanaKeys"/>.</summary>
    public static string[] GetTypedLetters(this string kana) => KanaKeys.Of(kana);

    public static string GetRomanji(this string str) => Converter.ToRomaji(str);

    public static string WithJapaneseBrakets(this string str) => $"{JapaneseConstants.OpenBraket}{str}{JapaneseConstants.CloseBraket}";

    /// <summary>
    /// The different kana and digraphs of a word in order of appearance. The kana of a digraph also count by themselves.
    /// </summary>
    public static List<string> GetUniqueKanaInsideString(this string word)
    {
        var found = new List<string>();
        for (var i = 0; i < word.Length; i++)
        {
            if (!JapaneseConstants.TryGetSpokenKana(word.AsSpan(i, 1), out var kana))
                continue;

            Add(kana!);
            if (i > 0 && JapaneseConstants.TryGetSpokenKana(word.AsSpan(i - 1, 2), out var digraph))
                Add(digraph!);
        }

        return found;

        void Add(string kana)
        {
            if (!found.Contains(kana))
                found.Add(kana);
        }
    }

    /// <summary>The different characters of a word that are neither kana nor punctuation, in order of appearance.</summary>
    public static List<char> GetUniqueKanjiInsideString(this string word)
    {
        var found = new List<char>();
        foreach (var character in word)
            if (IsCountedAsKanji(character) && !found.Contains(character))
                found.Add(character);
        return found;
    }

    /// <summary>
    /// Splits a word into <see cref="Kana"/> and <see cref="Kanji"/>. A small kana that changes the sound before it is joined to
    /// that character, and separators are left out.
    /// </summary>
    public static List<JapaneseCharacter> GetJapaneseCharacters(this string word)
    {
        var characters = new List<JapaneseCharacter>(word.Length);
        for (var i = word.Length - 1; i >= 0; i--)
        {
            if (word[i].IsNotJapaneseCharacter())
                continue;

            if (i > 0 && JapaneseConstants.JoinedSmallKana.Contains(word[i]))
            {
                i--;
                characters.Add(new Kana(word.Substring(i, 2)));
            }
            else
                characters.Add(word[i].IsKana() ? Kana.FromString(word[i]) : new Kanji(word[i]));
        }

        characters.Reverse();
        return characters;
    }

    private static bool IsCountedAsKanji(char character) =>
        !character.IsKana() && !JapaneseConstants.OtherJapaneseCharacters.Contains(character)
        && !character.IsNotJapaneseCharacter() && !character.IsJapanesePunctuation();
}
