using System.Numerics;

namespace Engine2D;

/// <summary>The picture that a camera draws: its size, and the part of the world that it shows.</summary>
/// <param name="Corner">The lower left corner in the world, in pixels of the picture.</param>
/// <param name="Size">The size in pixels.</param>
/// <param name="Scale">Pixels in one unit of the world.</param>
/// <param name="OnWholePixels">Whether things stand on whole pixels only, so that still ones never tremble against each other.</param>
internal readonly record struct View(Vector2 Corner, Point Size, float Scale, bool OnWholePixels)
{
    public Area Area => new(Corner / Scale, Size.ToVector2() / Scale);

    /// <summary>Halves always go up, and so do those that lost a trace in computing.</summary>
    public static float Round(float value) => MathF.Floor(value + 0.501f);

    /// <summary>Takes what a matrix places in the world to the picture.</summary>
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
