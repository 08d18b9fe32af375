namespace Engine2D;

/// <summary>
/// The characters that texts can show. Japanese has smooth outlines, because players must learn its true shapes; letters, digits
/// and signs are dotted. What the dotted font lacks comes from the first smooth font that has it.
/// </summary>
public static class Fonts
{
    private const string LongVowels = "āēīōūĀĒĪŌŪ", ShortVowels = "aeiouAEIOU";

    private static readonly Lazy<FontFile> Dotted = new(() => new FontFile(Own("DotGothic16.ttf"), -28));
    private static readonly Lazy<FontFile> Japanese = new(() => new FontFile(Own("BIZUDGothic.ttf")));
    private static readonly OrderedDictionary<string, Lazy<FontFile?>> Fallbacks = [];

    private static readonly Dictionary<int, Glyph> Known = [];
    private static Glyph? _missing;

    /// <summary>
    /// Adds a font for the characters that all others lack, given by its path below the content or anywhere on the device. The file
    /// is read when the first such character is shown; one that can't be read is skipped.
    /// </summary>
    public static void AddFallback(string file)
    {
        var path = Path.Combine(Assets.Root, file);
        if (!Fallbacks.TryAdd(path, new(() => ReadFallback(path))))
            return;

        foreach (var code in Known.Where(known => known.Value == _missing).Select(known => known.Key).ToArray())
            Known.Remove(code);
    }

    /// <summary>Reads the game's own fonts before the first text needs them; safe on any thread.</summary>
    internal static void Load() => _ = (Dotted.Value, Japanese.Value);

    internal static Glyph Find(int code)
    {
        if (!Known.TryGetValue(code, out var glyph))
            Known[code] = glyph = Read(code);
        return glyph;
    }

    private static Glyph Read(int code)
    {
        if (code == '\t')
            return new Glyph { IsBlank = true, Advance = 2 * Glyph.Grid };
        if (HasNoShape(code))
            return new Glyph { IsBlank = true };
        if (code is '\u2009' or '\u202F')
            return new Glyph { IsBlank = true, Advance = 4 };
        // The game's own fonts draw Greek and Cyrillic letters as wide as kana.
        if (code is >= 0x370 and < 0x530 && ReadFromFallback(code) is { } narrow)
            return narrow;
        if (!LineBreaks.IsJapanese(code) && ReadDots(code) is { } dotted)
            return dotted;

        if (Japanese.Value.Has(code))
            return Japanese.Value.ReadOutline(code);

        return ReadFromFallback(code) ?? ReadDots(code) ?? (_missing ??= Dotted.Value.ReadDots(code));
    }

    private static Glyph? ReadFromFallback(int code) =>
        Fallbacks.Values.Select(static font => font.Value).FirstOrDefault(font => font?.Has(code) == true)?.ReadOutline(code);

    private static Glyph? ReadDots(int code)
    {
        if (code <= char.MaxValue && LongVowels.IndexOf((char)code) is >= 0 and var vowel)
            return Dotted.Value.ReadDots(ShortVowels[vowel], rows => DotRows.WithMacron(code == 'Ī' ? DotRows.WithSerifs(rows) : rows, hasDot: code == 'ī'));

        if (code == 'ç')
            return Dotted.Value.ReadDots('c', DotRows.WithCedilla);

        return Dotted.Value.Has(code) ? Dotted.Value.ReadDots(code, code is 'I' or 'Î' or 'Ï' ? DotRows.WithSerifs : null) : null;
    }

    /// <summary>True for control characters and invisible formatting characters.</summary>
    private static bool HasNoShape(int code) =>
        code is < 0x20 or (>= 0x7F and < 0xA0) or (>= 0x200B and <= 0x200F) or 0x2060 or 0xFEFF or (>= 0xFE00 and <= 0xFE0F);

    private static FontFile? ReadFallback(string path)
    {
        try
        {
            return new FontFile(path);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ContentException)
        {
            Log.Warning($"The font {path} can't be read: {fault.Message}");
            return null;
        }
    }

    private static string Own(string file) => Path.Combine(ContentFolder.Find(), "Fonts", file);
}
