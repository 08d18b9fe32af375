namespace Engine2D;

/// <summary>Where a line may end: Latin at blanks and hyphens, Japanese between almost any two characters.</summary>
internal static class LineBreaks
{
    private const string NeverFirst =
        "、。，．・：；！？‼⁇゛゜´｀¨ヽヾゝゞ々ー—…‥’”）〕］｝〉》」』】°′″℃％‰"
        + "ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ～〜"
        + ",.:;!?)]}%";

    private const string NeverLast = "‘“（〔［｛〈《「『【＄￥£([{$";

    /// <summary>A line may end after these, and they take no room there.</summary>
    public static bool IsBlank(int code) => code is ' ' or '\t' or '\u3000' or '\u200B';

    public static bool IsKanji(int code) => code is (>= 0x4E00 and <= 0x9FFF) or (>= 0x3400 and <= 0x4DBF) or (>= 0x20000 and <= 0x3FFFF) or '々';

    /// <summary>True if a line may break between these two characters.</summary>
    public static bool MayPart(int before, int after)
    {
        if (IsBlank(after) || Contains(NeverFirst, after))
            return false;

        return IsBlank(before) || (IsJapanese(before) || IsJapanese(after)) && !Contains(NeverLast, before);
    }

    /// <summary>A line may end after a hyphen between two letters, but not after that of an ending such as "-masu".</summary>
    public static bool IsHyphenInWord(int before, int code, int after) => code == '-' && IsLetter(before) && IsLetter(after);

    public static bool IsJapanese(int code) => code is (>= 0x2E80 and <= 0xD7FF) or (>= 0xF900 and <= 0xFAFF) or (>= 0xFF00 and <= 0xFFEF) or >= 0x20000;

    private static bool IsLetter(int code) => code <= char.MaxValue && char.IsLetter((char)code);

    private static bool Contains(string characters, int code) => code <= char.MaxValue && characters.Contains((char)code);
}
