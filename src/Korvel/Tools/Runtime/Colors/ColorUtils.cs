namespace Tools;

public static class ColorUtils
{
    /// <summary>White that can't be seen.</summary>
    public static readonly Color Invisible = Transparent(0);

    /// <summary>White with an opacity from 0 to 1.</summary>
    public static Color Transparent(float alpha) => Color.White.ChangeAlpha(alpha);

    /// <summary>The colour with these parts; what is above 255 counts as 255.</summary>
    public static Color From255(int r, int g, int b, int a) => new(r, g, b, a);

    public static Color GetRandomColor()
    {
        var (red, green, blue) = (Chance.Source.NextSingle(), Chance.Source.NextSingle(), Chance.Source.NextSingle());
        return new Color(red, green, blue);
    }
}
