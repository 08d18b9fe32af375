/*
 * Checks the conversion between romaji, hiragana and katakana, by tables of examples and by a
 * round trip through the converter's own table. The examples fix the edge cases: a lone n, doubled
 * consonants, capitals, mixed scripts and signs without a counterpart. KanaTools and Romaji are
 * two ways to the same conversions, and options set on either change which spellings are accepted.
 */
using Tarnwick;

namespace Tests.TarnwickTests;

/// <summary>What a player types becomes kana, and kana become romaji.</summary>
public sealed class KanaConversion
{
    private readonly KanaTools _tools = new();

    /// <summary>
    /// A single n before a space or the end stays, since a vowel could still follow: "kon" gives
    /// こn, "konn" gives こん. Letters double only in the same case, so "Kka" keeps its K while "KKA"
    /// becomes っか.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("konnichiha", "こんにちは")]
    [InlineData("kon", "こn")]
    [InlineData("konn", "こん")]
    [InlineData("nnka", "んんか")]
    [InlineData("ntsu", "んつ")]
    [InlineData("nya", "にゃ")]
    [InlineData("n'a", "n'あ")]
    [InlineData("kon kan", "こn かn")]
    [InlineData("sshatte", "っしゃって")]
    [InlineData("Kka KKA", "Kか っか")]
    [InlineData("XTSU ltsu xtsa", "っ っ xつぁ")]
    [InlineData("wi whi xka", "うぃ うぃ ヵ")]
    [InlineData("a,b.c-\u3000猫1", "あ、b。cー 猫1")]
    [InlineData("かnカji", "かnカじ")]
    public void Romaji_becomes_hiragana(string romaji, string kana) => Assert.Equal(kana, _tools.RomajiToKana(romaji, ignoreCase: true));

    /// <summary>
    /// The case is judged for each syllable, so one word can mix both scripts.
    /// </summary>
    [Theory]
    [InlineData("KAKI", "カキ")]
    [InlineData("Kaki", "カき")]
    [InlineData("KKA", "ッカ")]
    [InlineData("Nka", "ンか")]
    public void Capitals_ask_for_katakana(string romaji, string kana) => Assert.Equal(kana, _tools.ToKana(romaji));

    /// <summary>
    /// っ doubles the next consonant, even across a long mark, and vanishes at the end of the text.
    /// The mark ー stays as it is, and the wide space becomes a plain one.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("がっこう", "gakkou")]
    [InlineData("ザッシ", "zasshi")]
    [InlineData("まっちゃ", "maccha")]
    [InlineData("こんや", "kon'ya")]
    [InlineData("じぇヂ", "jyedi")]
    [InlineData("ヴカか", "vukaka")]
    [InlineData("コーヒー", "koーhiー")]
    [InlineData("あっ", "a")]
    [InlineData("あっっ", "a")]
    [InlineData("っーか", "ーkka")]
    [InlineData("ねこ猫\u3000ね", "neko猫 ne")]
    [InlineData("猫 abc", "猫 abc")]
    public void Kana_become_romaji(string kana, string romaji) => Assert.Equal(romaji, _tools.HiraganaToRomaji(kana));

    [Fact]
    public void Options_allow_more_spellings()
    {
        Assert.Equal("んあゐゑうぃ", new KanaTools().UseIme(true).UseObsoleteKana(true).ToHiragana("n'awiwewhi"));
        // Setting the mode to false is not the same as leaving it unset: here the mixed text is
        // converted, while the next line gets it back unchanged.
        Assert.Equal(("かかkか", "んあ"), (new Romaji("かkakか").UseImeMode(false).ToHiragana(), new Romaji("n'a").UseImeMode(true).ToHiragana()));
        Assert.Equal("かkakか", new Romaji("かkakか").ToHiragana());
        Assert.Equal("ヰ", new Romaji("wi").UseObsoleteKana(true).ToKatakana());
    }

    /// <summary>
    /// A single sign of another script is enough to leave the text alone, as ゖ does after カタカナ. The
    /// long mark belongs to both scripts and hinders neither.
    /// </summary>
    [Theory]
    [InlineData("kaか", "kaか", "kaか")]
    [InlineData("カタカナゖ", "カタカナゖ", "カタカナゖ")]
    [InlineData("カタカナー", "かたかなー", "カタカナー")]
    [InlineData("かたかなゖ", "かたかなゖ", "カタカナヶ")]
    [InlineData("neko", "ねこ", "ネコ")]
    public void Only_texts_of_one_script_change_it(string text, string hiragana, string katakana) =>
        Assert.Equal((hiragana, katakana), (_tools.ToHiragana(text), _tools.ToKatakana(text)));

    [Fact]
    public void Every_kana_of_the_tables_comes_back_from_its_romaji()
    {
        Assert.Equal((217, 272), (KanaToRomaji.Table.Count, RomajiToKana.Table.Count));
        // The trip goes from romaji to hiragana and back. Entries of one letter and those with an
        // apostrophe are left out.
        foreach (var (kana, romaji) in KanaToRomaji.Table.Where(entry => entry.Value.Length > 1 && !entry.Value.Contains('\'')))
            Assert.Equal(romaji, _tools.HiraganaToRomaji(_tools.RomajiToHiragana(romaji)));
    }

    [Fact]
    public void Typing_allocates_nothing_but_its_result()
    {
        // The first call lets one-time work such as compiling happen before the bytes are counted.
        Type();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Type();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        // Text that is kana already comes back itself.
        void Type() => Assert.True(_tools.IsKana(_tools.RomajiToHiragana("かんじ")) && _tools.IsRomaji("kanji"));
    }
}
