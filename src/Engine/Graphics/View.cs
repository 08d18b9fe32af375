using System.Numerics;

namespace Engine2D;

/// <summary>A camera's view: its size, and the part of the world that it shows.</summary>
/// <param name="Corner">The lower left corner in the world, in view pixels.</param>
/// <param name="Size">The size in pixels.</param>
/// <param name="Scale">Pixels in one unit of the world.</param>
/// <param name="OnWholePixels">Whether positions snap to whole pixels, so that static objects never jitter against each other.</param>
internal readonly record struct View(Vector2 Corner, Point Size, float Scale, bool OnWholePixels)
{
    public Area Area => new(Corner / Scale, Size.ToVector2() / Scale);

    /// <summary>Rounds halves up, including values just under a half because of floating-point error.</summary>
    public static float Round(float value) => MathF.Floor(value + 0.501f);

    /// <summary>Converts a local-to-world matrix into a local-to-view matrix.</summary>
    public Matrix3x2 Place(in Matrix3x2 matrix)
    {
        var (x, y) = (matrix.M31 * Scale, matrix.M32 * Scale);
        if (OnWholePixels)
            (x, y) = (Round(x), Round(y));
        return new Matrix3x2(
            matrix.M11 * Scale,
            matrix.M12 * Scale,
            matrix.M21 * Scale,
            matrix.M22 * Scale,
            x - Corner.X,
            y - Corner.Y);
    }
}
