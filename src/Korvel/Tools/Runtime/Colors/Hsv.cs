/*
 * Converts colours to hue, saturation and value and back, with the hue circle divided into six
 * sectors.
 */
namespace Tools;

/// <summary>A colour as hue, saturation and value, each from 0 to 1.</summary>
public readonly record struct Hsv(float H, float S, float V)
{
    /// <summary>Greys have the hue 0.</summary>
    public static Hsv From(Color color)
    {
        var (r, g, b) = (color.R / 255f, color.G / 255f, color.B / 255f);
        var max = Math.Max(r, Math.Max(g, b));
        var range = max - Math.Min(r, Math.Min(g, b));
        // Stops greys before the divisions by range; black ends here too, so max is not 0 below.
        if (range == 0)
            return new(0, 0, max);

        // Magenta gives (0 - 1) / 1 = -1; adding 6 wraps it to 5, a hue of 5/6.
        var sector = max == r ? (g - b) / range : max == g ? 2 + (b - r) / range : 4 + (r - g) / range;
        return new((sector + 6) % 6 / 6, range / max, max);
    }

    public Color ToColor() => new(Channel(5), Channel(3), Channel(1));

    private int Channel(int offset)
    {
        // Pure red (0, 1, 1) gives sectors 5, 3 and 1, hence 255, 0 and 0.
        var sector = (offset + H * 6) % 6;
        return (int)MathF.Round(255 * V * (1 - S * Math.Clamp(Math.Min(sector, 4 - sector), 0, 1)));
    }
}
