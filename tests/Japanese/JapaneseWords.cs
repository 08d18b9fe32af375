/*
 * Fixes how Japanese words are parsed, shown, conjugated and sorted into kinds, mostly as rows of
 * input and expected text. In the furigana notation a reading stands in brackets behind its kanji,
 * as in 食[た]べ物[もの], and a slash parts two words. The first tests cover FuriganaUtils and
 * JapaneseWord, the later ones the extensions on strings and characters. The class has no fields,
 * so each row stands by itself.
 */
using Japanese;

namespace Tests.JapaneseTests;

/// <summary>Words are written with kanji and kana, carry their reading, and can be taken to pieces.</summary>
public sealed class JapaneseWords
{
    /// <summary>
    /// Parts are printed as text followed by reading, so kana and slashes, which read as
    /// themselves, appear doubled: べ gives べべ.
    /// </summary>
    [Theory]
    [InlineData("食べ物", "食[た]べ物[もの]", "たべもの", "食た べべ 物もの")]
    [InlineData("お茶", "お茶[ちゃ]", "おちゃ", "おお 茶ちゃ")]
    [InlineData("今日/明日", "今日[きょう]/明日[あした]", "きょう/あした", "今日きょう // 明日あした")]
    [InlineData("たべ/もの", "たべ/もの", "たべ/もの", "たべたべ // ものもの")]
    [InlineData("食べる", "食 べ る", "べる", "食べる食べる")]
    [InlineData("漢字", "漢字", "", "")]
    [InlineData("食べ", "食[た]べ[", "たべ", "食た べべ")]
    public void Furigana_tell_word_and_reading(string word, string furigana, string reading, string parts)
    {
        // A bracket that is never closed may remain at the end of the shown word, so it is cut off
        // before comparing. The reading must not contain it.
        Assert.Equal(word, FuriganaUtils.HideFurigana(furigana).TrimEnd('['));
        Assert.Equal(reading, FuriganaUtils.ExtractReading(furigana));
        Assert.Equal(parts, string.Join(' ', FuriganaUtils.SplitIntoReadings(furigana).Select(part => part.Text + part.Reading)));
    }

    /// <summary>
    /// The step back and the step forward add up to the number of kanji: 1.68 + 0.32 = 2 for 日本,
    /// 0.97 + 0.03 = 1 for 猫. The long decimals are float rounding, so even a reordered calculation
    /// can change this text.
    /// </summary>
    [Theory]
    [InlineData("日本[にほん]", "日本<space=-1.6800001em><voffset=1em><size=45%>にほん</size></voffset><space=0.31999993em>")]
    [InlineData("猫[ねこ]、猫[ねこ]", "猫<space=-0.97em><voffset=1em><size=45%>ねこ</size></voffset><space=0.029999971em>、猫<space=-0.97em><voffset=1em><size=45%>ねこ</size></voffset><space=0.029999971em>")]
    public void Labels_show_readings_above_their_kanji(string furigana, string shown)
    {
        Assert.Equal(shown, FuriganaUtils.FormatAllFurigana(furigana, show: true));
        // Hiding furigana in finished label text must give the same as formatting without them
        // from the start.
        Assert.Equal(FuriganaUtils.FormatAllFurigana(furigana, show: false), FuriganaUtils.HideFormattedFurigana(shown));
    }

    /// <summary>K has kanji, S is a single one, F nothing but kanji, T begins with katakana.</summary>
    [Theory]
    [InlineData("猫", "猫[ねこ]", "ねこ", "neko", "KSF")]
    [InlineData("ねこ", "", "ねこ", "neko", "")]
    [InlineData("食べる", "食[た]べる", "たべる", "taberu", "K")]
    [InlineData("日本", "日本[にほん]", "にほん", "nihon", "KF")]
    [InlineData("サボる", null, "サボる", "saboru", "T")]
    public void A_word_knows_how_it_is_written(string text, string? furigana, string reading, string romanji, string kinds)
    {
        var word = new JapaneseWord(text, furigana);
        var found = (word.HasKanji ? "K" : "") + (word.IsSingleKanjiWord ? "S" : "") + (word.IsFullKanjiWord ? "F" : "") + (word.IsKatakanaWord ? "T" : "");

        Assert.Equal((reading, romanji, kinds), (word.Reading, word.Romanji, found));
        // Compares two truths, not two texts: a word without furigana is shown as it stands, and
        // one with furigana must look different from its plain text.
        Assert.Equal(string.IsNullOrEmpty(furigana), word.ToDisplayString(showFurigana: true) == text);
        Assert.Equal(text, word.ToDisplayString(showFurigana: false));
    }

    /// <summary>
    /// The form borrows the furigana of its base: 食べない takes 食[た] from 食[た]べる. With isException,
    /// brackets in the form itself win, so 来[き]ます reads きます and not くます. A form without brackets,
    /// 来る, still falls back on the base.
    /// </summary>
    [Theory]
    [InlineData("食べない", "食[た]べる", "食べる", false, "食[た]べない", "たべない")]
    [InlineData("きれいです", "", "きれい", false, "きれいです", "きれいです")]
    [InlineData("きれいです", "きれい", "きれいな", false, "きれいです", "きれいです")]
    [InlineData("来[き]ます", "来[く]る", "来る", true, "来[き]ます", "きます")]
    [InlineData("来る", "来[く]る", "来る", true, "来[く]る", "くる")]
    public void Conjugated_forms_keep_the_reading_of_their_stem(
        string form, string baseFurigana, string infinitive, bool isException, string furigana, string reading)
    {
        var word = FuriganaUtils.GetJapaneseWord(form, baseFurigana, infinitive, isException);

        Assert.Equal((FuriganaUtils.HideFurigana(form), furigana, reading), (word.Word, word.Furigana, word.Reading));
    }

    /// <summary>
    /// Only the part that the kanji reads is exchanged, and the ending of the form is kept: 開[あ]いて
    /// with the other reading ひらく becomes ひら + いて.
    /// </summary>
    [Theory]
    [InlineData("開[あ]く", "ひらく", "開[あ]いて", "ひらいて")]
    [InlineData("行[い]く", "ゆく", "行[い]きます", "ゆきます")]
    [InlineData("行[い]く", "ゆく", "行[い]って", "")]
    public void Forms_have_the_other_readings_of_their_word(string infinitive, string other, string form, string readings)
    {
        static JapaneseWord Parse(string furigana) => new(FuriganaUtils.HideFurigana(furigana), furigana);

        var word = new JapaneseWord(FuriganaUtils.HideFurigana(infinitive), infinitive) { OtherReadings = [other] };
        Assert.Equal(readings, string.Join(' ', word.GetOtherReadings(Parse(form))));
    }

    /// <summary>
    /// A small ゃ or ュ joins the kana before it, while っ, ッ and ー count as characters of their own.
    /// A small kana at the start has nothing to join and stands alone. Slashes are dropped.
    /// </summary>
    [Theory]
    [InlineData("きゃく", "きゃ く")]
    [InlineData("食べ/物", "食 べ 物")]
    [InlineData("ニュース", "ニュ ー ス")]
    [InlineData("ちょっと", "ちょ っ と")]
    [InlineData("ベッド", "ベ ッ ド")]
    [InlineData("ゃ。", "ゃ 。")]
    public void A_word_has_characters(string word, string characters) =>
        Assert.Equal(characters, string.Join(' ', word.GetJapaneseCharacters()));

    /// <summary>
    /// A pair such as きゃ is listed after its two parts, and the second き is not repeated. The wide
    /// letter Ａ counts among the kanji, while the brackets 「」 do not.
    /// </summary>
    [Theory]
    [InlineData("きゃくき", "き ゃ きゃ く", "")]
    [InlineData("日本の「日本」Ａ", "の", "日本Ａ")]
    public void A_word_has_different_kana_and_kanji(string word, string kana, string kanji)
    {
        Assert.Equal(kana, string.Join(' ', word.GetUniqueKanaInsideString()));
        Assert.Equal(kanji, string.Concat(word.GetUniqueKanjiInsideString()));
    }

    /// <summary>
    /// Finding は somewhere is not enough: こんにちは counts but こんにちはね does not, and ではない counts but では
    /// does not. へ counts only as the whole word.
    /// </summary>
    [Theory]
    [InlineData("は", true, false)]
    [InlineData("こんにちは", true, false)]
    [InlineData("学生ではありません", true, false)]
    [InlineData("ではない", true, false)]
    [InlineData("こんにちはね", false, false)]
    [InlineData("では", false, false)]
    [InlineData("へ", false, true)]
    [InlineData("へや", false, false)]
    public void Some_words_sound_unlike_their_kana(string word, bool isHaException, bool isHeException) =>
        Assert.Equal((isHaException, isHeException), (new JapaneseWord(word, "").IsHaException(), new JapaneseWord(word, "").IsHeException()));

    [Theory]
    [InlineData('ー', "kana katakana")]
    [InlineData('ゔ', "kana hiragana")]
    [InlineData('゛', "")]
    [InlineData('々', "")]
    [InlineData('㐂', "kanji")]
    [InlineData('ッ', "kana katakana small")]
    [InlineData('、', "mark separator")]
    public void A_character_has_kinds(char character, string kinds)
    {
        (string Kind, bool Is)[] all =
        [
            ("kana", character.IsKana()), ("hiragana", character.IsHiragana()), ("katakana", character.IsKatakana()),
            ("kanji", character.IsKanji()), ("small", character.IsSmallKana()),
            ("mark", character.IsJapanesePunctuation()), ("separator", character.IsNotJapaneseCharacter()),
        ];

        // Joins each kind that applies, so a row also proves which kinds the character does not
        // have. 、 is both a mark and a separator.
        Assert.Equal(kinds, string.Join(' ', all.Where(kind => kind.Is).Select(kind => kind.Kind)));
    }

    /// <summary>
    /// This is not a check of one character after another: 「 passes but 「」 fails, and 。。。 passes
    /// but 。。 fails.
    /// </summary>
    [Theory]
    [InlineData("……", true)]
    [InlineData("。。。", true)]
    [InlineData("？？", true)]
    [InlineData(" \u3000", true)]
    [InlineData("「", true)]
    [InlineData("。。", false)]
    [InlineData("「」", false)]
    public void Some_texts_are_only_punctuation(string text, bool isPunctuation) => Assert.Equal(isPunctuation, text.IsJapanesePunctuation());

    /// <summary>
    /// ー counts as katakana here, so ーあ is mixed. Kanji beside hiragana do not make a mix.
    /// </summary>
    [Theory]
    [InlineData("ひらカナ", true)]
    [InlineData("ーあ", true)]
    [InlineData("漢字かな", false)]
    public void Scripts_can_be_mixed(string text, bool isMixed) => Assert.Equal(isMixed, text.IsMixedBetweenHiraganaAndKatakana());
}
