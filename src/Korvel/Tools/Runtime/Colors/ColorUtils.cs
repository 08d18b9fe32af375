namespace Tools;

public static class ColorUtils
{
    /// <summary>Fully transparent white.</summary>
    public static readonly Color Invisible = Transparent(0);

    /// <summary>White with an opacity from 0 to 1.</summary>
    public static Color Transparent(float alpha) => Color.White.ChangeAlpha(alpha);

    /// <summary>A colour from channels of 0 to 255; larger values are clamped.</summary>
    public static Color From255(int r, int g, int b, int a) => new(r, g, b, a);

    public static Color GetRandomColor()
    {
        var (red, green, blue) = (Chance.Source.NextSingle(), Chance.Source.NextSingle(), Chance.Source.NextSingle());
        return new Color(red, green, blue);
    }
}
