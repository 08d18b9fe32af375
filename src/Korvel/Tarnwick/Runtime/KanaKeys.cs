namespace Tarnwick;

/// <summary>Tells which letters write a text in kana when they are typed one after the other into a field that converts them.</summary>
public static class KanaKeys
{
    private const char SmallTsu = 'っ';

    /// <summary>A spelling for each kana that has one of its own, such as xya for ゃ.</summary>
    private static readonly ILookup<string, string> Spellings = RomajiToKana.Table.ToLookup(static pair => pair.Value, static pair => pair.Key);

    /// <summary>The letters for each character: おちゃ is o, ch and a, きっぷ is ki, p and pu, コーヒー is ko, -, hi and -.</summary>
    public static string[] Of(string kana)
    {
        var hiragana = KanaTools.KatakanaToHiragana(kana);
        var keys = new string[hiragana.Length];
        for (var i = hiragana.Length - 1; i >= 0; i--)
            if (i > 0 && Spell(hiragana.Substring(i - 1, 2)) is { } syllable)
            {
                (keys[i - 1], keys[i]) = (syllable[..^1], syllable[^1..]);
                i--;
            }
            else
                keys[i] = hiragana[i] switch
                {
                    'ー' => "-",
                    SmallTsu when i + 1 < keys.Length && KanaTools.IsCharConsonant(keys[i + 1][0], includeY: true) && keys[i + 1][0] != 'n' => keys[i + 1][..1],
                    var character => Spell(character.ToString()) ?? character.ToString(),
                };

        return keys;
    }

    /// <summary>The usual romaji if they are converted back to the same kana, else any other spelling.</summary>
    private static string? Spell(string kana) =>
        KanaToRomaji.Table.TryGetValue(kana, out var romaji) && RomajiToKana.Table.GetValueOrDefault(romaji) == kana ? romaji : Spellings[kana].FirstOrDefault();
}
