namespace Engine2D;

/// <summary>The layers of the world from back to front. Within one, things sort by their order, then by depth and base line.</summary>
public enum SortingLayer
{
    /// <summary>The fixed background behind everything.</summary>
    Backdrop,

    Ground,

    /// <summary>Flat objects on the ground, such as shadows.</summary>
    Flat,

    /// <summary>Upright objects such as people, houses and trees; a lower base line is drawn in front.</summary>
    World,

    /// <summary>Drawn over characters.</summary>
    Above,
}
