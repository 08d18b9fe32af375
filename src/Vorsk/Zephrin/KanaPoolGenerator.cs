/*
 * Works out which kana the game may use and stores them, with the possible maximum, in the shared
 * ZephrinPool. OnCreated joins the three options and the custom list, and a change in one of them
 * runs SelectPossibleKana, which calls GetPossibleKana and GetMaxPossibleKana.
 */
using Japanese;
using Tools;
using Zephrin;
using static Zephrin.ZephrinOptions;

/// <summary>Keeps the pool of the kana game in line with its options.</summary>
public sealed class KanaPoolGenerator : Component
{
    /// <summary>
    /// The vowels serve as a fallback, so that a selection that leaves nothing still gives a
    /// playable pool.
    /// </summary>
    private static readonly string[] FirstHiragana = ["あ", "い", "う", "え", "お"];
    private static readonly string[] FirstKatakana = ["ア", "イ", "ウ", "エ", "オ"];

    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private ZephrinPool _possibleKana = null!;
    [Authored] private StringArrayReactiveVariable _customKanaPool = null!;

    /// <summary>
    /// Small kana are left out of the count, and very unusual ones too except in custom mode, in
    /// step with GetPossibleKana. Kana type and digrams are ignored, so the maximum stays the same
    /// when they narrow the pool.
    /// </summary>
    public static int GetMaxPossibleKana(string? kanaSelectionMode) =>
        JapaneseConstants.GetAllKana().Count - JapaneseConstants.SmallHiraganaList.Count - JapaneseConstants.SmallKatakanaList.Count
        - (kanaSelectionMode == KanaSelection.Custom ? 0 : JapaneseConstants.VeryUnusualKanaList.Count);

    /// <summary>Excludes kana without romaji, which can't be typed.</summary>
    public string[] GetPossibleKana(string? kanaSelectionMode, string? kanaTypeMode, bool includeDigrams, string[]? customKana)
    {
        // A custom list skips the filters for type, digrams and unusual kana, and the fallback as
        // well: null or an unusable list gives an empty pool.
        if (kanaSelectionMode == KanaSelection.Custom)
            return Array.FindAll(customKana ?? [], HasRomaji);

        IEnumerable<string> candidates = kanaSelectionMode switch
        {
            KanaSelection.OnlyUnlocked => _wordSavedData.GetKanaUnlocked(),
            KanaSelection.All => JapaneseConstants.GetAllKana(),
            _ => [],
        };
        // Another type, or null, leaves both scripts in.
        if (kanaTypeMode is KanaType.Hiragana or KanaType.Katakana)
            candidates = candidates.Where(JapaneseConstants.RomanjiDict(kanaTypeMode == KanaType.Hiragana).ContainsKey);

        // A single character passes unless it is small, and a longer entry needs includeDigrams.
        // So き is kept, ゃ alone is dropped, and きゃ depends on the option.
        string[] pool =
        [
            .. candidates.Where(kana => HasRomaji(kana) && !JapaneseConstants.VeryUnusualKanaList.Contains(kana) && (kana is [var single] ? !single.IsSmallKana() : includeDigrams)),
        ];
        // Reached for instance when nothing is unlocked yet. Any type but katakana falls back to
        // hiragana.
        return pool.Length > 0 ? pool : kanaTypeMode == KanaType.Katakana ? FirstKatakana : FirstHiragana;
    }

    public void SelectPossibleKana(string? kanaSelectionMode, string? kanaType, bool includeDigrams, string[]? customKana) =>
        _possibleKana.Set(GetPossibleKana(kanaSelectionMode, kanaType, includeDigrams, customKana), GetMaxPossibleKana(kanaSelectionMode));

    /// <summary>
    /// Several options changed within one frame lead to a single rebuild of the pool.
    /// </summary>
    protected override void OnCreated() => ZephrinOptions.Instance.KanaSelectionOption.Property
        .CombineLatest(
            ZephrinOptions.Instance.KanaTypeOption.Property, ZephrinOptions.Instance.IncludeDigramsOption.Property, _customKanaPool.Property,
            static (selection, type, digrams, custom) => (selection, type, digrams, custom))
        .OncePerFrame()
        .Subscribe(options => SelectPossibleKana(options.selection, options.type, options.digrams, options.custom))
        .AddTo(this);

    private static bool HasRomaji(string kana) => new Kana(kana).GetRomanji().Length > 0;
}
