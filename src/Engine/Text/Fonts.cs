namespace Engine2D;

/// <summary>The characters that texts can show. Each comes from the first font that has it.</summary>
public static class Fonts
{
    private static readonly List<Lazy<FontFile>> Files =
    [
        new(() => new FontFile(Own("DotGothic16.ttf"), -28)),
        new(() => new FontFile(Own("VLGothic.ttf"))),
    ];

    private static readonly Dictionary<int, Glyph> Known = [];
    private static Glyph? _missing;

    /// <summary>Adds a font for the characters that all others lack, given by its path below the content or anywhere on the device.</summary>
    public static void AddFallback(string file)
    {
        var font = new FontFile(File.ReadAllBytes(Path.Combine(Assets.Root, file)));
        Files.Add(new Lazy<FontFile>(() => font));
        foreach (var code in Known.Where(known => known.Value == _missing).Select(known => known.Key).ToArray())
            Known.Remove(code);
    }

    /// <summary>Reads the font that has nearly all characters, which takes a moment; safe on any thread.</summary>
    internal static void Load() => _ = Files[0].Value;

    /// <summary>Reads the others too, before somebody meets one of their characters; safe on any thread.</summary>
    internal static void LoadAll()
    {
        foreach (var file in Files.ToArray())
            _ = file.Value;
    }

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

        foreach (var file in Files)
            if (file.Value.Has(code))
                return file.Value.Read(code);

        return _missing ??= Files[0].Value.Read(code);
    }

    /// <summary>Control characters and those that only steer how their neighbours are written.</summary>
    private static bool HasNoShape(int code) =>
        code is < 0x20 or (>= 0x7F and < 0xA0) or (>= 0x200B and <= 0x200F) or 0x2060 or 0xFEFF or (>= 0xFE00 and <= 0xFE0F);

    private static byte[] Own(string file) => File.ReadAllBytes(Path.Combine(ContentFolder.Find(), "Fonts", file));
}
