namespace Engine2D;

/// <summary>Letters in the palette's mid-tone colours have too little contrast on paper, so they get a darker edge at the lower right.</summary>
internal static class LetterShades
{
    private static readonly (Color Color, Color Shade)[] Known =
    [
        Pair(DB16ColorPalette.Leaf, DB16ColorPalette.HunterGreen),
        Pair(DB16ColorPalette.Indigo, DB16ColorPalette.DeepKoamaru),
        Pair(DB16ColorPalette.CadetBlue, DB16ColorPalette.Indigo),
        Pair(DB16ColorPalette.Bronze, DB16ColorPalette.RedEarth),
    ];

    /// <summary>The shade as a multiplier of the colour, so that both fade and change together; null if the colour needs none.</summary>
    public static Color? Find(Color color)
    {
        foreach (var (known, shade) in Known)
            if (color.R == known.R && color.G == known.G && color.B == known.B)
                return shade;

        return null;
    }

    private static (Color Color, Color Shade) Pair(Color color, Color shade) =>
        (color, new Color(Part(shade.R, color.R), Part(shade.G, color.G), Part(shade.B, color.B)));

    private static int Part(int shade, int color) => Math.Min(255, (shade * 255 + color / 2) / color);
}
