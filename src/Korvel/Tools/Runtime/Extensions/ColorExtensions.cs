namespace Tools;

public static class ColorExtensions
{
    /// <summary>The colour with another opacity from 0 to 1.</summary>
    public static Color ChangeAlpha(this Color color, float alpha) => new(color.R, color.G, color.B, (byte)MathF.Round(Math.Clamp(alpha, 0, 1) * 255));

    /// <summary>The colour with another opacity from 0 to 255; only the low 8 bits count.</summary>
    public static Color ChangeAlpha(this Color color, int alpha) => new(color.R, color.G, color.B, unchecked((byte)alpha));
}
