using System.Globalization;
using Tarnwick;

namespace Japanese;

/// <summary>
/// Kana tables: scripts, related forms, romaji, stroke counts and look-alikes. Enumerated tables keep the order in which they are
/// written here.
/// </summary>
public static class JapaneseConstants
{
    public const char FirstDakuten = '゛';
    public const char SecondDakuten = '゜';
    public const char OpenBraket = '『';
    public const char CloseBraket = '』';

    /// <summary>The separators used in words and sentences.</summary>
    public static readonly IReadOnlySet<char> NotJapaneseCharacters = Set("/[]、");

    /// <summary>Never counted among the kanji of a text.</summary>
    public static readonly IReadOnlySet<char> OtherJapaneseCharacters = Set("");

    public static readonly IReadOnlySet<char> HiranaganaList = Set(Range('ぁ', 'わ') + "をんゔゕゖ");

    public static readonly IReadOnlySet<char> SmallHiraganaList = Set("ぁぃぅぇぉっゃゅょゎゕゖ");

    /// <summary>The small kana that make one sound with the kana before them. っ is a beat of its own.</summary>
    public static readonly IReadOnlySet<char> JoinedSmallKana = Set("ぁぃぅぇぉゃゅょァィゥェォャュョ");

    /// <summary>Rare kana that are left out of questions unless the player selects them.</summary>
    public static readonly IReadOnlySet<string> VeryUnusualKanaList =
        new HashSet<string> { "ぢ", "ぢゅ", "ぢょ", "ぢゃ", "ヂ", "ヂュ", "ヂョ", "ヂャ" };

    public static readonly IReadOnlySet<char> UnusedHiragana = Set("ゐゑ゛゜ゝゞゟ");

    public static readonly IReadOnlySet<char> Punctuation = Set("！。、 :!「」・？『』…");

    public static readonly IReadOnlySet<char> KatakanaList = Set(Range('ァ', 'ワ') + "ヲンヴヵヶヷヺー");

    public static readonly IReadOnlyDictionary<char, char> KatakanaToHiraganaDict = Map(
        "アイウエオカキクケコサシスセソタチツテトナニヌネノハヒフヘホマミムメモヤユヨラリルレロワヲンガギグゲゴザジズゼゾダヂヅデドバビブベボパピプペポヴヷヸヹヺァィェォャュョー",
        "あいうえおかきくけこさしすせそたちつてとなにぬねのはひふへほまみむめもやゆよらりるれろわをんがぎぐげござじずぜぞだぢづでどばびぶべぼぱぴぷぺぽゔわゐゑをぁぃぇぉゃゅょー");

    public static readonly IReadOnlySet<char> SmallKatakanaList = Set("ァィゥェォャュョヮヵヶッ");

    public static readonly IReadOnlySet<char> UnusedKatakanaList = Set("ヽヾヿヰヱヸヹ・゠");

    public static readonly IReadOnlyDictionary<string, string> HiraganaRomanjiDict;

    public static readonly IReadOnlyDictionary<string, string> KataKanaRomanjiDict;

    /// <summary>Maps a main romaji spelling to its accepted alternative.</summary>
    public static readonly IReadOnlyDictionary<string, string> AlternativeRomanjiDictionary = new Dictionary<string, string>
    {
        ["chi"] = "ti",
        ["tsu"] = "tu",
        ["shi"] = "si",
        ["fu"] = "hu",
        ["ji"] = "zi",
        ["di"] = "ji",
        ["du"] = "zu",
        ["sha"] = "sya",
        ["shu"] = "syu",
        ["sho"] = "syo",
        ["ja"] = "jya",
        ["ju"] = "jyu",
        ["jo"] = "jyo",
        ["n"] = "nn",
    };

    /// <summary>The kana without its ゜.</summary>
    public static readonly IReadOnlyDictionary<char, char> SecondDakutenDictionary = Map("ぱぴぷぺぽパピプペポ", "はひふへほハヒフヘホ");

    /// <summary>The kana without its ゛.</summary>
    public static readonly IReadOnlyDictionary<char, char> FirstDakutenDictionary = Map(
        "だざがぢじぎづずぐでぜげどぞごばびぶべぼバビブベボゴゾドゲゼデグズヅジヂガザギダ",
        "たさかちしきつすくてせけとそこはひふへほハヒフヘホコソトケセテクスツシチカサキタ");

    /// <summary>The forms of a kana with ゛ or ゜ and its small form.</summary>
    public static readonly IReadOnlyDictionary<char, char[]> HiraganaDakutenDictionary = Lists(
        """
        た だ さ ざ か が ち ぢ し じ き ぎ つ っづ す ず く ぐ て で せ ぜ け げ と ど そ ぞ こ ご
        は ばぱ ひ びぴ ふ ぶぷ へ べぺ ほ ぼぽ や ゃ ゆ ゅ よ ょ あ ぁ い ぃ う ぅ え ぇ お ぉ
        """);

    /// <summary>The forms of a kana with ゛ or ゜ and its small form.</summary>
    public static readonly IReadOnlyDictionary<char, char[]> KatakanaDakutenDictionary = Lists(
        """
        タ ダ サ ザ カ ガ チ ヂ シ ジ キ ギ ツ ッヅ ス ズ ク グ テ デ セ ゼ ケ ゲ ト ド ソ ゾ コ ゴ
        ハ バパ ヒ ビピ フ ブプ ヘ ベペ ホ ボポ ヤ ャ ユ ュ ヨ ョ ア ァ イ ィ ウ ヴゥ エ ェ オ ォ
        """);

    /// <summary>Kana that are written alike in both scripts.</summary>
    public static readonly IReadOnlyDictionary<char, char> ExtremelyRessemblingKanaDictionary = Map("ヘへべベペぺ", "へヘベべぺペ");

    /// <summary>For each kana, those that a learner may confuse with it, the likeliest first.</summary>
    public static readonly IReadOnlyDictionary<char, IReadOnlySet<char>> RessemblingKanaDictionary = Lists(
        """
        ア マ あ お ウ ワうつフ う ウつワフ お むあ カ か か カ き さそ ク ケ ケ ク コ ユこ こ てコと さ そき シ ツソン し レ セ せ せ セ ソ ンツシ そ きさ た な
        ツ シソン つ フうワウ て こ な た ぬ め ね れわ フ つうワウ マ ア む お め ぬ モ も も モ ヤ や や ヤ ユ コ リ りい り リい い リり レ し れ ねわ ワ ウ
        わ れねは ン ソシツ と こコ は わ
        """).ToDictionary(pair => pair.Key, pair => (IReadOnlySet<char>)pair.Value.ToHashSet());

    public static readonly IReadOnlyDictionary<string, int> HiraganaStrokeDict;

    /// <summary>Particles that are too often interchangeable to be offered as wrong answers for each other.</summary>
    public static readonly IReadOnlyDictionary<string, IReadOnlySet<string>> VerySimilarWords = new Dictionary<string, IReadOnlySet<string>>
    {
        ["が"] = new HashSet<string> { "は", "ので" },
        ["は"] = new HashSet<string> { "が", "に" },
        ["を"] = new HashSet<string> { "は" },
        ["で"] = new HashSet<string> { "は" },
        ["に"] = new HashSet<string> { "へ", "まで", "は", "から", "より" },
        ["へ"] = new HashSet<string> { "に", "まで" },
        ["まで"] = new HashSet<string> { "に", "へ" },
        ["ので"] = new HashSet<string> { "が" },
        ["から"] = new HashSet<string> { "けど", "より" },
        ["けど"] = new HashSet<string> { "から" },
    };

    public static readonly IReadOnlyDictionary<string, int> KataKanaStrokeDict;

    private static readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> SpokenKana;

    static JapaneseConstants()
    {
        (HiraganaRomanjiDict, HiraganaStrokeDict) = RomanjiAndStrokes(HiraganaRows);
        (KataKanaRomanjiDict, KataKanaStrokeDict) = RomanjiAndStrokes(KatakanaRows);
        SpokenKana = GetAllKana().ToHashSet(StringComparer.Ordinal).GetAlternateLookup<ReadOnlySpan<char>>();
    }

    public static IReadOnlyDictionary<string, string> RomanjiDict(bool isHiragana) => isHiragana ? HiraganaRomanjiDict : KataKanaRomanjiDict;

    public static IReadOnlyDictionary<string, int> KanaStrokeDict(bool isHiragana) => isHiragana ? HiraganaStrokeDict : KataKanaStrokeDict;

    /// <summary>Every kana and digraph that has a romaji, hiragana first.</summary>
    public static List<string> GetAllKana() => [.. HiraganaRomanjiDict.Keys, .. KataKanaRomanjiDict.Keys];

    public static HashSet<char> GetAllKanaChars() => [.. KatakanaList, .. HiranaganaList];

    /// <summary>The kana without its ゛ or ゜, which it must have.</summary>
    public static char GetBaseKana(char kana, bool isFirstDakuten) => (isFirstDakuten ? FirstDakutenDictionary : SecondDakutenDictionary)[kana];

    /// <summary>The forms of a kana with ゛ or ゜ and its small form; null if it has none.</summary>
    public static char[]? GetRelatedDakuten(char kana) =>
        HiraganaDakutenDictionary.GetValueOrDefault(kana) ?? KatakanaDakutenDictionary.GetValueOrDefault(kana);

    /// <summary>The kana that a learner may confuse with this one, the likeliest first.</summary>
    public static List<char> GetRessemblingKana(char kana, bool includeDakuten, bool includeSmallKana)
    {
        var similar = new List<char>();
        if (RessemblingKanaDictionary.TryGetValue(kana, out var alike))
            similar.AddRange(alike);

        if (includeDakuten)
        {
            if (GetRelatedDakuten(kana) is { } related)
                similar.AddRange(related);
            else if (FirstDakutenDictionary.TryGetValue(kana, out var plain) || SecondDakutenDictionary.TryGetValue(kana, out plain))
                similar.Add(plain);
        }

        if (!includeSmallKana)
            similar.RemoveAll(static character => character.IsSmallKana());
        return similar;
    }

    /// <summary>The particles that are often interchangeable with this one, or null.</summary>
    public static IReadOnlySet<string>? GetVerySimilarWords(string word) => VerySimilarWords.GetValueOrDefault(word);

    /// <summary>Looks up the existing string of a kana or digraph that has a romaji, without allocating.</summary>
    internal static bool TryGetSpokenKana(ReadOnlySpan<char> text, out string? kana) => SpokenKana.TryGetValue(text, out kana);

    private static string Range(char first, char last) => string.Concat(Enumerable.Range(first, last - first + 1).Select(code => (char)code));

    private static HashSet<char> Set(string characters) => [.. characters];

    private static Dictionary<char, char> Map(string from, string to) => from.Zip(to).ToDictionary(pair => pair.First, pair => pair.Second);

    private static Dictionary<char, char[]> Lists(string text) =>
        TableText.Rows(text, 2).ToDictionary(row => row[0][0], row => row[1].ToCharArray());

    private static (Dictionary<string, string>, Dictionary<string, int>) RomanjiAndStrokes(string text)
    {
        var rows = TableText.Rows(text, 3).ToArray();
        return (rows.ToDictionary(row => row[0], row => row[1]), rows.ToDictionary(row => row[0], row => int.Parse(row[2], CultureInfo.InvariantCulture)));
    }

    private const string HiraganaRows = """
        な na 4 た ta 4 さ sa 3 か ka 3 あ a 3 に ni 3 ち chi 2 し shi 1 き ki 4 い i 2 ぬ nu 2 つ tsu 1 す su 2 く ku 1
        う u 2 ね ne 2 て te 1 せ se 3 け ke 3 え e 2 の no 1 と to 2 そ so 1 こ ko 2 お o 3 わ wa 2 ら ra 2 や ya 3
        ま ma 3 は ha 3 ん n 1 り ri 2 み mi 2 ひ hi 1 る ru 1 ゆ yu 2 む mu 3 ふ fu 4 れ re 2 め me 2 へ he 1 を wo 3
        ろ ro 1 よ yo 2 も mo 3 ほ ho 4 ぱ pa 4 ざ za 5 だ da 6 ば ba 5 ぽ po 5 ぎ gi 6 じ ji 3 ぢ di 4 び bi 3 ぴ pi 2
        ぷ pu 5 ぶ bu 6 づ du 3 ず zu 4 ぐ gu 3 ぺ pe 2 べ be 3 で de 3 ぜ ze 5 げ ge 5 ぼ bo 6 ど do 4 ぞ zo 3 ご go 4
        が ga 5 にゃ nya 6 ちゃ cha 5 しゃ sha 4 きゃ kya 7 にゅ nyu 5 ちゅ chu 4 しゅ shu 3 きゅ kyu 6 にょ nyo 5 ちょ cho 4
        しょ sho 3 きょ kyo 6 ぎゃ gya 9 りゃ rya 5 みゃ mya 5 ひゃ hya 4 ぎゅ gyu 8 りゅ ryu 4 みゅ myu 4 ひゅ hyu 3 ぎょ gyo 8
        りょ ryo 4 みょ myo 4 ひょ hyo 3 ぴゃ pya 5 びゃ bya 6 ぢゃ dya 7 じゃ ja 6 ぴゅ pyu 4 びゅ byu 5 ぢゅ dyu 6 じゅ ju 5
        ぴょ pyo 4 びょ byo 5 ぢょ dyo 6 じょ jo 5 ゃ ya 3 ゅ yu 2 ょ yo 2 ぁ a 3 ぃ i 2 ぅ u 2 ぇ e 2 ぉ o 3 っ tsu 1 ゎ wa 2
        ゕ ka 3 ゖ ke 3
        """;

    private const string KatakanaRows = """
        ナ na 2 タ ta 3 サ sa 3 カ ka 2 ア a 2 ニ ni 2 チ chi 3 シ shi 3 キ ki 3 イ i 2 ヌ nu 2 ツ tsu 3 ス su 2 ク ku 2
        ウ u 3 ネ ne 4 テ te 3 セ se 2 ケ ke 3 エ e 3 ノ no 1 ト to 2 ソ so 2 コ ko 2 オ o 3 ワ wa 2 ラ ra 2 ヤ ya 2
        マ ma 2 ハ ha 2 ン n 2 リ ri 2 ミ mi 3 ヒ hi 2 ル ru 2 ユ yu 2 ム mu 2 フ fu 1 レ re 1 メ me 2 ヘ he 1 ヲ wo 3
        ロ ro 3 ヨ yo 3 モ mo 3 ホ ho 4 パ pa 3 ザ za 5 ダ da 5 バ ba 4 ポ po 5 ギ gi 5 ジ ji 5 ヂ di 5 ビ bi 4 ピ pi 3
        プ pu 2 ブ bu 3 ヅ du 5 ズ zu 4 グ gu 4 ペ pe 2 ベ be 3 デ de 5 ゼ ze 4 ゲ ge 5 ボ bo 6 ド do 4 ゾ zo 4 ゴ go 4
        ガ ga 4 ニャ nya 4 チャ cha 5 シャ sha 5 キャ kya 5 ニュ nyu 4 チュ chu 5 シュ shu 5 キュ kyu 5 ニョ nyo 5 チョ cho 6
        ショ sho 6 キョ kyo 6 ギャ gya 7 リャ rya 4 ミャ mya 5 ヒャ hya 4 ギュ gyu 7 リュ ryu 4 ミュ myu 5 ヒュ hyu 4 ギョ gyo 8
        リョ ryo 5 ミョ myo 6 ヒョ hyo 5 ピャ pya 5 ビャ bya 6 ジャ ja 7 ピュ pyu 5 ビュ byu 6 ジュ ju 7 ピョ pyo 6 ビョ byo 7
        ジョ jo 8 ヂャ dya 7 ヂュ dyu 7 ヂョ dyo 8 ャ ya 2 ュ yu 2 ョ yo 3 ァ a 2 ィ i 2 ゥ u 3 ェ e 3 ォ o 3 ヮ wa 2 ヵ ka 2
        ヶ ke 3
        """;
}
