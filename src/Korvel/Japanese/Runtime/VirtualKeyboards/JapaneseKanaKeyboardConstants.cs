using Tarnwick;

namespace Japanese.VirtualKeyboards;

/// <summary>The kana assigned to each key of the flick keyboard.</summary>
public static class JapaneseKanaKeyboardConstants
{
    /// <summary>
    /// One line per key, in hiragana: the key; its kana to the left, above, right and below; and the kana that repeated taps
    /// cycle through.
    /// </summary>
    private const string Keys = """
        あ いうえお いうえおぁぃぅぇぉ
        か きくけこ きくけこ
        さ しすせそ しすせそ
        た ちつてと ちつてとっ
        な にぬねの にぬねの
        は ひふへほ ひふへほ
        ま みむめも みむめも
        や 「ゆ」よ ゆよゃゅょ
        ら りるれろ りるれろ
        わ をんー_ をんー
        、 。？！_ 。？！
        """;

    private static readonly Dictionary<char, char[]> _multiKeysHiraganaDictionary = Table(1, isKatakana: false);
    private static readonly Dictionary<char, char[]> _multiKeysKatakanaDictionary = Table(1, isKatakana: true);
    private static readonly Dictionary<char, char[]> _fastKeysHiraganaDictionary = Table(2, isKatakana: false);
    private static readonly Dictionary<char, char[]> _fastKeysKatakanaDictionary = Table(2, isKatakana: true);

    /// <summary>The kana in the middle (0), at the left (1), above (2), at the right (3) or below (4); '\0' where there is none.</summary>
    public static char GetKana(char originalKana, int index, bool isKatakana)
    {
        if (index == 0)
            return originalKana;

        var keys = isKatakana ? _multiKeysKatakanaDictionary : _multiKeysHiraganaDictionary;
        return keys.TryGetValue(originalKana, out var around) ? around[index - 1] : '\0';
    }

    /// <summary>The kana after <paramref name="iteration"/> further taps on the same key, wrapping round to the key's own kana.</summary>
    public static char GetFastKanaKey(char originalKana, int iteration, bool isKatakana)
    {
        var keys = isKatakana ? _fastKeysKatakanaDictionary : _fastKeysHiraganaDictionary;
        if (!keys.TryGetValue(originalKana, out var cycle))
            return originalKana;

        var step = iteration % (cycle.Length + 1);
        return step == 0 ? originalKana : cycle[step - 1];
    }

    private static Dictionary<char, char[]> Table(int column, bool isKatakana) => TableText.Rows(Keys, 3).ToDictionary(
        row => InScript(row[0][0], isKatakana),
        row => row[column].Select(kana => InScript(kana, isKatakana)).ToArray());

    private static char InScript(char kana, bool isKatakana) => kana switch
    {
        '_' => '\0',
        >= 'ぁ' and <= 'ゖ' when isKatakana => (char)(kana + 'ァ' - 'ぁ'),
        _ => kana,
    };
}
