/*
 * Parses a text of alternating kana and spellings into one dictionary, read through Table or, by
 * span and without creating a string, through TryGet. Keys are one or two hiragana, and KanaTools
 * tries a pair before a single character. Some kana share a spelling, such as お and ぉ, so KanaKeys
 * checks that a spelling leads back to its kana.
 */
namespace Tarnwick;

/// <summary>How hiragana are spelled in Latin letters.</summary>
public static class KanaToRomaji
{
    public static readonly IReadOnlyDictionary<string, string> Table;

    private static readonly Dictionary<string, string>.AlternateLookup<ReadOnlySpan<char>> Spellings;

    static KanaToRomaji()
    {
        var table = TableText.Pairs(Text);
        // These two are added by hand because the parser splits at white space and drops empty
        // words. A っ that ends a text thus gives no letters; before another character, KanaTools
        // handles it itself.
        table["っ"] = "";
        table["\u3000"] = " ";
        (Table, Spellings) = (table, table.GetAlternateLookup<ReadOnlySpan<char>>());
    }

    internal static bool TryGet(ReadOnlySpan<char> kana, out string? romaji) => Spellings.TryGetValue(kana, out romaji);

    /// <summary>
    /// A word left out shifts the pairs after it, and a kana listed twice makes the dictionary
    /// throw on first use. The apostrophe keeps んあ (n'a) apart from な (na).
    /// </summary>
    private const string Text = """
        あ a い i う u え e お o いぇ ye うぁ wha うぉ who うぃ wi うぇ we ぁ a ぃ i ぇ e ぅ u ぉ o
        ゔぁ va ゔぃ vi ゔ vu ゔぇ ve ゔぉ vo ゔゃ vya ゔゅ vyu ゔょ vyo
        か ka き ki きゃ kya きぃ kyi きゅ kyu く ku け ke こ ko きぇ kye きょ kyo くゃ qya くゅ qyu くょ qyo くぁ qwa くぃ qwi くぅ qwu くぇ qwe
        くぉ qwo ゕ ka ゖ ka
        が ga ぎ gi ぐ gu げ ge ご go ぎゃ gya ぎぃ gyi ぎゅ gyu ぎぇ gye ぎょ gyo ぐぁ gwa ぐぃ gwi ぐぅ gwu ぐぇ gwe ぐぉ gwo
        さ sa す su せ se そ so し shi しゃ sha しゅ shu しょ sho しぃ syi しぇ she すぁ swa すぃ swi すぅ swu すぇ swe すぉ swo
        ざ za ず zu ぜ ze ぞ zo じ ji じゃ ja じゅ ju じょ jo じぃ jyi じぇ jye
        た ta ち chi ちゃ cha ちゅ chu ちょ cho つ tsu て te と to ちぃ cyi ちぇ che つぁ tsa つぃ tsi つぇ tse つぉ tso てゃ tha てぃ thi てゅ thu
        てぇ the てょ tho とぁ twa とぃ twi とぅ twu とぇ twe とぉ two
        だ da ぢ di づ du で de ど do ぢゃ dya ぢぃ dyi ぢゅ dyu ぢぇ dye ぢょ dyo でゃ dha でぃ dhi でゅ dhu でぇ dhe でょ dho どぁ dwa どぃ dwi
        どぅ dwu どぇ dwe どぉ dwo
        な na に ni にゃ nya にゅ nyu にょ nyo ぬ nu ね ne の no にぃ nyi にぇ nye
        は ha ひ hi ふ fu へ he ほ ho ひゃ hya ひゅ hyu ひょ hyo ふぁ fa ふぃ fi ふぇ fe ふぉ fo ひぃ hyi ひぇ hye ふぅ fwu ふゃ fya ふゅ fyu
        ふょ fyo
        ば ba び bi ぶ bu べ be ぼ bo びゃ bya びゅ byu びょ byo びぃ byi びぇ bye
        ぱ pa ぴ pi ぷ pu ぺ pe ぽ po ぴゃ pya ぴゅ pyu ぴょ pyo ぴぃ pyi ぴぇ pye
        ま ma み mi む mu め me も mo みゃ mya みゅ myu みょ myo みぇ mye みぃ myi
        や ya ゆ yu よ yo ゃ ya ゅ yu ょ yo
        ら ra り ri る ru れ re ろ ro りゃ rya りゅ ryu りょ ryo りぃ ryi りぇ rye
        わ wa を wo ゐ wi ゑ we ゎ wa
        ん n んあ n'a んい n'i んう n'u んえ n'e んお n'o んや n'ya んゆ n'yu んよ n'yo
        """;
}
