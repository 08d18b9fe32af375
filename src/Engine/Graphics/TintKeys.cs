namespace Engine2D;

/// <summary>
/// Clothes, hair and skin are drawn in four placeholder greys, for the light, base, shade and outline of a colour. Recolouring
/// replaces those and leaves all other pixels unchanged.
/// </summary>
public static class TintKeys
{
    public static Color Light { get; } = new(255, 255, 255);
    public static Color Base { get; } = new(214, 214, 214);
    public static Color Shade { get; } = new(150, 150, 150);
    public static Color Line { get; } = new(70, 70, 70);

    /// <summary>Light, base, shade and line of every palette colour, found by the second letter.</summary>
    private static readonly string[] Ramps =
        "wwfp wsop wyop yoep oepp orep ylgp lgkk wcbp cbnp bnkk npkk nkkk adkk fadp wfdp".Split(' ');

    public static Color[] Recolor(ReadOnlySpan<Color> pixels, Color color)
    {
        var (light, shade, line) = RampOf(color);
        var result = new Color[pixels.Length];
        for (var i = 0; i < pixels.Length; i++)
        {
            var pixel = pixels[i];
            result[i] =
                pixel == Base ? color
                : pixel == Light ? light
                : pixel == Shade ? shade
                : pixel == Line ? line
                : pixel;
        }

        return result;
    }

    private static (Color Light, Color Shade, Color Line) RampOf(Color color)
    {
        foreach (var ramp in Ramps)
        {
            if (DB16ColorPalette.Find(ramp[1]) == color)
                return (DB16ColorPalette.Find(ramp[0])!.Value, DB16ColorPalette.Find(ramp[2])!.Value, DB16ColorPalette.Find(ramp[3])!.Value);
        }

        var brightness = 0.299f * color.R + 0.587f * color.G + 0.114f * color.B;
        return (
            Color.Lerp(color, DB16ColorPalette.Peppermint, 0.35f),
            Color.Lerp(color, DB16ColorPalette.ShadowyLavender, 0.45f),
            brightness < 80 ? DB16ColorPalette.VeryDarkViolet : DB16ColorPalette.ShadowyLavender);
    }
}
