namespace Engine2D;

/// <summary>The in-app rating dialogue of a phone's store. A desktop has none.</summary>
public static class StoreReview
{
    /// <summary>False when no dialogue is ready to be shown.</summary>
    public static bool Prepare() => false;

    /// <summary>False when nothing was shown.</summary>
    public static bool Show() => false;
}
