namespace Japanese;

/// <summary>A kana, or a kana with the small one that changes its sound.</summary>
public sealed class Kana(string kana) : JapaneseCharacter(kana)
{
    /// <summary>False also for hiragana that have no romaji, such as ゐ.</summary>
    public readonly bool IsHiragana = JapaneseConstants.HiraganaRomanjiDict.ContainsKey(kana);

    private string? _romanji;
    private string? _secondaryRomanji;
    private int _strokes = -1;

    public bool IsComposedKana => Value.Length > 1;

    /// <summary>True for a kana with ゛.</summary>
    public bool HasFirstDakuten => Value is [var character] && JapaneseConstants.FirstDakutenDictionary.ContainsKey(character);

    /// <summary>True for a kana with ゜.</summary>
    public bool HasSecondDakuten => Value is [var character] && JapaneseConstants.SecondDakutenDictionary.ContainsKey(character);

    public static Kana FromString(string kana) => new(kana);

    public static Kana FromString(char kana) => new(kana.ToString());

    /// <summary>Empty for a kana that has none.</summary>
    public string GetRomanji() => _romanji ??= JapaneseConstants.RomanjiDict(IsHiragana).GetValueOrDefault(Value, "");

    /// <summary>The other spelling, empty when there is none.</summary>
    public string GetSecondaryRomanji() =>
        _secondaryRomanji ??= JapaneseConstants.AlternativeRomanjiDictionary.GetValueOrDefault(GetRomanji(), "");

    /// <summary>All spellings that write this kana: じ is "ji/zi", but ぢ only "di", although both sound alike.</summary>
    public string GetRomanjiText() =>
        GetSecondaryRomanji() is { Length: > 0 } other && other.ToHiragana() == Value.ConvertKatakanaToHiragana() ? $"{GetRomanji()}/{other}" : GetRomanji();

    /// <summary>0 for a kana whose strokes aren't known.</summary>
    public int GetStrokes() =>
        _strokes >= 0 ? _strokes : _strokes = JapaneseConstants.KanaStrokeDict(IsHiragana).GetValueOrDefault(Value);
}
