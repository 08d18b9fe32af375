namespace UITools;

/// <summary>Which widgets the player can use, and what lies in front.</summary>
public static class SelectableExtensions
{
    public static bool IsActiveAndInteractable(this Selectable selectable) =>
        selectable.IsInteractable && selectable.Object.ActiveInHierarchy;

    /// <summary>True when the player can also reach the widget: nothing above it covers the screen.</summary>
    public static bool IsClickableAndInteractable(this Selectable selectable) => selectable.IsActiveAndInteractable() && Focus.Reaches(selectable);

    /// <summary>Higher values are drawn in front.</summary>
    public static long GetRaycastUIPriority(this InterfaceHit hit) => hit.Canvas.SortingOrder * 10000L + hit.Depth;
}
