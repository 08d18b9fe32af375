namespace Engine2D;

/// <summary>
/// Covers everything while something changes behind it: a colour that fades in, and a panel that slides in from the left.
/// Both stay when scenes are replaced; whoever closes them opens them again.
/// </summary>
public static class ScreenCover
{
    private static readonly Mesh Shape = new();

    /// <summary>From 0, when nothing is covered, to 1, when nothing can be seen.</summary>
    public static float Opacity { get; set; }

    public static Color Color { get; set; }

    /// <summary>From 0, with the panel out of sight, to 1, when it covers the screen.</summary>
    public static float Slide { get; set; }

    public static Color PanelColor { get; set; }

    static ScreenCover()
    {
        Reset();
        Engine.OnReset(Reset);
    }

    internal static void Draw(Batch batch)
    {
        Shape.Clear();
        if (Slide > 0)
            Shape.AddQuad(new Area(new Vector2((Math.Min(Slide, 1) - 1) * Screen.Width, 0), Screen.Size), PanelColor);
        if (Opacity > 0)
            Shape.AddQuad(new Area(Vector2.Zero, Screen.Size), Color * Math.Min(Opacity, 1));
        if (Shape.VertexCount > 0)
            batch.Draw(Shape, System.Numerics.Matrix3x2.Identity, Color.White);
    }

    private static void Reset()
    {
        (Opacity, Slide) = (0, 0);
        Color = PanelColor = new Color(20, 12, 28);
    }
}
