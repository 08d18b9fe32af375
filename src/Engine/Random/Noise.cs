namespace Engine2D;

/// <summary>Smooth gradient noise: nearby points have similar values, and the same point always has the same one.</summary>
public static class Noise
{
    /// <summary>A value from 0 to 1 that goes up and down about once a unit.</summary>
    public static float At(float x, float y)
    {
        var (left, top) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (right, down) = (x - left, y - top);
        var upper = float.Lerp(Slope(left, top, right, down), Slope(left + 1, top, right - 1, down), Smooth(right));
        var lower = float.Lerp(Slope(left, top + 1, right, down - 1), Slope(left + 1, top + 1, right - 1, down - 1), Smooth(right));
        return Math.Clamp(0.5f + float.Lerp(upper, lower, Smooth(down)) / MathF.Sqrt(2), 0, 1);
    }

    /// <summary>The dot product of a grid corner's pseudo-random gradient with the offset from that corner.</summary>
    private static float Slope(int column, int row, float x, float y)
    {
        var mixed = (uint)column * 0x9E3779B1 ^ (uint)row * 0x85EBCA77;
        mixed = (mixed ^ mixed >> 15) * 0x2C1B3C6D;
        mixed ^= mixed >> 13;
        var (sin, cos) = MathF.SinCos(mixed % 1024 * MathF.Tau / 1024);
        return cos * x + sin * y;
    }

    private static float Smooth(float share) => share * share * share * (share * (share * 6 - 15) + 10);
}
