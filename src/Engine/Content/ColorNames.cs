using System.Globalization;

namespace Engine2D;

/// <summary>Colours as authors write them, in content and in text tags.</summary>
public static class ColorNames
{
    private static readonly Dictionary<string, Color> Known = typeof(DB16ColorPalette).GetProperties()
        .ToDictionary(property => property.Name, property => (Color)property.GetValue(null)!, StringComparer.OrdinalIgnoreCase);

    /// <summary>The names of the palette's colours.</summary>
    public static IEnumerable<string> All => Known.Keys;

    /// <summary>Parses "#RRGGBB", "#RRGGBBAA" or a colour name in any case; null for any other text.</summary>
    public static Color? Find(string text)
    {
        if (!text.StartsWith('#'))
            return Known.TryGetValue(text, out var named) ? named : null;
        if (text.Length is not (7 or 9) || !uint.TryParse(text.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return null;
        if (text.Length == 7)
            bits = bits << 8 | 0xFF;

        return new Color((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
    }
}
