namespace Engine2D;

/// <summary>
/// Who is drawn over whom: by layer, order, nearness to the camera, lower base line, and at last by the order in which
/// objects stand in their scene. Smaller keys are drawn first.
/// </summary>
internal readonly record struct SortingKey : IComparable<SortingKey>
{
    private readonly ulong _major;
    private readonly ulong _minor;

    public SortingKey(SortingLayer layer, int order, float depth, float baseLine, int place)
    {
        var orderBits = (uint)(Math.Clamp(order, -0x800000, 0x7FFFFF) + 0x800000);
        _major = (ulong)layer << 56 | (ulong)orderBits << 32 | Falling(depth);
        _minor = (ulong)Falling(baseLine) << 32 | (uint)place;
    }

    /// <summary>The number of the object among all that are drawn, from top to bottom of the scenes.</summary>
    public int Place => (int)(uint)_minor;

    public int CompareTo(SortingKey other) =>
        _major != other._major ? _major.CompareTo(other._major) : _minor.CompareTo(other._minor);

    /// <summary>Bits that get smaller as the number grows.</summary>
    private static uint Falling(float number)
    {
        var bits = BitConverter.SingleToInt32Bits(number + 0f);
        return ~(uint)(bits < 0 ? ~bits : bits | int.MinValue);
    }
}
