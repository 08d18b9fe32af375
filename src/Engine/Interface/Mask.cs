namespace Engine2D;

/// <summary>Clips its descendants to its rectangle, for both drawing and pointer events.</summary>
public sealed class Mask : Component
{
    [Authored] private Padding _padding;

    /// <summary>How much smaller than the rectangle the clipping area is.</summary>
    public Padding Padding
    {
        get => _padding;
        set => _padding = value;
    }
}
