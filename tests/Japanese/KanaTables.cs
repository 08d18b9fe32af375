/*
 * Guards the fixed kana tables and the lookups built on them, then the romaji, strokes and marks
 * that a Kana reports. The first test pins the sizes, so adding or dropping an entry fails there.
 * The others try single kana, and since they join the results into one string, the order of a
 * result counts as well.
 */
using Japanese;

namespace Tests.JapaneseTests;

/// <summary>The relations between kana that lessons, tests and keyboards build on.</summary>
public sealed class KanaTables
{
    [Fact]
    public void The_tables_are_whole()
    {
        Assert.Equal((84, 87), (JapaneseConstants.HiranaganaList.Count, JapaneseConstants.KatakanaList.Count));
        Assert.Equal((119, 118), (JapaneseConstants.HiraganaRomanjiDict.Count, JapaneseConstants.KataKanaRomanjiDict.Count));
        Assert.Equal((84, 45), (JapaneseConstants.KatakanaToHiraganaDict.Count, JapaneseConstants.RessemblingKanaDictionary.Count));
        Assert.Equal((40, 10), (JapaneseConstants.FirstDakutenDictionary.Count, JapaneseConstants.SecondDakutenDictionary.Count));
        // In Unicode a kana with ゛ directly follows its plain one, so the keys are the marked kana
        // and the values the plain ones: が minus 1 is か.
        Assert.All(JapaneseConstants.FirstDakutenDictionary, pair => Assert.Equal(pair.Key - 1, pair.Value));

        var all = JapaneseConstants.GetAllKana();
        // 237 equals 119 + 118, the sizes of the two romaji dictionaries above, and 171 below
        // equals 84 + 87, the lengths of the two lists. A change to one number probably needs the
        // other changed too.
        Assert.Equal((237, "な", "ヶ"), (all.Count, all[0], all[^1]));
        Assert.Equal((true, false), (all.Contains("っ"), all.Contains("ッ")));
        Assert.Equal(171, JapaneseConstants.GetAllKanaChars().Count);
    }

    /// <summary>
    /// Small forms come after the lookalikes and before the marked forms: ツ gives シソン, then ッ, then
    /// ヅ. A marked kana leads back to its plain one, as が to か.
    /// </summary>
    [Theory]
    [InlineData('う', true, false, "ウつワフ")]
    [InlineData('う', true, true, "ウつワフぅ")]
    [InlineData('は', true, false, "わばぱ")]
    [InlineData('が', true, false, "か")]
    [InlineData('パ', true, false, "ハ")]
    [InlineData('ツ', true, true, "シソンッヅ")]
    [InlineData('ぬ', false, false, "め")]
    [InlineData('ん', true, false, "")]
    public void Some_kana_are_easily_taken_for_others(char kana, bool includeDakuten, bool includeSmallKana, string similar) =>
        Assert.Equal(similar, string.Concat(JapaneseConstants.GetRessemblingKana(kana, includeDakuten, includeSmallKana)));

    /// <summary>
    /// A kana without relatives gives null and not an empty array, so callers must test for it.
    /// </summary>
    [Theory]
    [InlineData('つ', "っづ")]
    [InlineData('ウ', "ヴゥ")]
    [InlineData('イ', "ィ")]
    [InlineData('な', null)]
    public void Kana_have_relatives(char kana, string? related) =>
        Assert.Equal(related, JapaneseConstants.GetRelatedDakuten(kana) is { } forms ? new string(forms) : null);

    /// <summary>The romaji with the other spelling that writes the kana, the strokes, and whether the kana has ゛ or ゜.</summary>
    [Theory]
    [InlineData("か", "ka", 3, false, false)]
    [InlineData("ち", "chi/ti", 2, false, false)]
    [InlineData("ん", "n/nn", 1, false, false)]
    [InlineData("っ", "tsu", 1, false, false)]
    [InlineData("ゃ", "ya", 3, false, false)]
    [InlineData("じ", "ji/zi", 3, true, false)]
    [InlineData("ヂ", "di", 5, true, false)]
    [InlineData("ッ", "", 0, false, false)]
    [InlineData("ヮ", "wa", 2, false, false)]
    [InlineData("キャ", "kya", 5, false, false)]
    [InlineData("が", "ga", 5, true, false)]
    [InlineData("パ", "pa", 3, false, true)]
    [InlineData("ゔ", "", 0, false, false)]
    [InlineData("ゐ", "", 0, false, false)]
    public void A_kana_knows_its_sound_and_strokes(string text, string romanji, int strokes, bool hasFirst, bool hasSecond)
    {
        var kana = new Kana(text);

        // Marks and small kana count as strokes: か has 3 and が 5, and キャ has 3 + 2 = 5. A kana
        // missing from the tables, such as ゐ, reports 0 strokes instead of throwing.
        Assert.Equal((romanji, strokes, hasFirst, hasSecond), (kana.GetRomanjiText(), kana.GetStrokes(), kana.HasFirstDakuten, kana.HasSecondDakuten));
    }
}
