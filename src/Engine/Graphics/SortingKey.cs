namespace Engine2D;

/// <summary>The draw order: by layer, order, depth, base line (lower in front), and finally hierarchy order. Smaller keys are drawn first.</summary>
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

    /// <summary>The object's index in hierarchy order among all renderers.</summary>
    public int Place => (int)(uint)_minor;

    public int CompareTo(SortingKey other) =>
        _major != other._major ? _major.CompareTo(other._major) : _minor.CompareTo(other._minor);

    /// <summary>Maps a float to an unsigned integer that decreases as the float increases.</summary>
    private static uint Falling(float number)
    {
        var bits = BitConverter.SingleToInt32Bits(number + 0f);
        return ~(uint)(bits < 0 ? ~bits : bits | int.MinValue);
    }
}
