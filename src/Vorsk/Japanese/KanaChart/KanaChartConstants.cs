/*
 * Cuts one string of hiragana into a grid of cells and derives the katakana grid from it by
 * shifting characters. The two blocks of Unicode lie 96 apart, so か (U+304B) becomes カ (U+30AB).
 */
using Japanese;

/// <summary>All kana in rows of five, by vowel. An empty string is an empty cell.</summary>
public static class KanaChartConstants
{
    /// <summary>
    /// A space ends a row and a comma a cell, so a row needs four commas even where cells are
    /// empty. The space closing each piece keeps its last row apart from the next piece.
    /// </summary>
    private const string Rows =
        "あ,い,う,え,お か,き,く,け,こ さ,し,す,せ,そ た,ち,つ,て,と な,に,ぬ,ね,の は,ひ,ふ,へ,ほ ま,み,む,め,も や,,ゆ,,よ ら,り,る,れ,ろ わ,を,ん,, ,,,, "
        + "が,ぎ,ぐ,げ,ご ざ,じ,ず,ぜ,ぞ だ,ぢ,づ,で,ど ば,び,ぶ,べ,ぼ ぱ,ぴ,ぷ,ぺ,ぽ ,,,, "
        + "きゃ,,きゅ,,きょ ぎゃ,,ぎゅ,,ぎょ しゃ,,しゅ,,しょ じゃ,,じゅ,,じょ ちゃ,,ちゅ,,ちょ ぢゃ,,ぢゅ,,ぢょ "
        + "にゃ,,にゅ,,にょ ひゃ,,ひゅ,,ひょ びゃ,,びゅ,,びょ ぴゃ,,ぴゅ,,ぴょ みゃ,,みゅ,,みょ りゃ,,りゅ,,りょ";

    public static readonly string[][] HiraganaChart = ToGrid(Rows);
    public static readonly string[][] KataKanaChart = ToGrid(InScript(Rows, isHiragana: false));

    /// <summary>
    /// Returns the shared arrays themselves, so callers must only read them.
    /// </summary>
    public static string[][] GetChart(bool isHiragana) => isHiragana ? HiraganaChart : KataKanaChart;

    /// <summary>Converts kana to hiragana or katakana.</summary>
    public static string InScript(string kana, bool isHiragana) => string.Concat(kana.Select(character =>
        character.IsKana() && character.IsHiragana() != isHiragana ? (char)(character + (isHiragana ? 'あ' - 'ア' : 'ア' - 'あ')) : character));

    public static Color GetScriptColor(this Kana kana) => kana.IsHiragana ? ColorConstants.HiraganaColor : ColorConstants.KatakanaColor;

    private static string[][] ToGrid(string rows) => Array.ConvertAll(rows.Split(' '), static row => row.Split(','));
}
