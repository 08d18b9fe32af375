namespace Engine2D;

/// <summary>The layers of the world from back to front. Within one, things sort by their order, then by depth and base line.</summary>
public enum SortingLayer
{
    /// <summary>What stands still behind everything.</summary>
    Backdrop,

    Ground,

    /// <summary>What lies on the ground.</summary>
    Flat,

    /// <summary>What stands: people, houses, trees, each before those whose base line is higher.</summary>
    World,

    /// <summary>What people walk under.</summary>
    Above,
}
