namespace Engine2D;

/// <summary>Shows what lies below its object only inside its rectangle; the pointer reaches nothing beyond it either.</summary>
public sealed class Mask : Component
{
    [Authored] private Padding _padding;

    /// <summary>How much smaller than the rectangle the window is.</summary>
    public Padding Padding
    {
        get => _padding;
        set => _padding = value;
    }
}
