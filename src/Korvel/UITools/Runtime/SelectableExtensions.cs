namespace UITools;

/// <summary>Which widgets the player can use, and which one comes first.</summary>
public static class SelectableExtensions
{
    private static readonly List<InterfaceHit> Hits = [];

    public static bool IsActiveAndInteractable(this Selectable selectable) =>
        selectable.IsInteractable && selectable.Object.ActiveInHierarchy;

    /// <summary>True when a click on the middle of the widget would also reach it, or at least its canvas.</summary>
    public static bool IsClickableAndInteractable(this Selectable selectable)
    {
        if (!selectable.IsActiveAndInteractable())
            return false;

        Hits.Clear();
        Canvas.FindHits(selectable.Rect.ToWorld(selectable.Rect.Area.Center), Hits);
        return Hits.Count switch
        {
            0 => false,
            1 => true,
            // Hits come topmost first. Their priorities cannot tell two canvases of the same sorting order apart.
            _ => Hits[0].Canvas == selectable.GetAbove<Canvas>(),
        };
    }

    /// <summary>
    /// Selects the main button of content that has just appeared on an open screen, or else the first one, for players who use keys and
    /// have nothing selected there.
    /// </summary>
    public static void SelectFirstForKeys(this Component content) => After.Frames(3)
        .Where(_ => Focus.IsByKeys && Focus.Highlighted?.Object.IsWithin(content.Object) != true)
        .Select(_ => content.GetAllBelow<Button>().FindAll(static button => button is { Interactable: true, KeyReach: KeyReach.Main or KeyReach.Full }))
        .Select(static buttons => buttons.Find(static button => button.KeyReach == KeyReach.Main) ?? buttons.FirstOrDefault())
        .WhereNotNull()
        .Subscribe(static button => Focus.Select(button.Object))
        .AddToEnabled(content);

    /// <summary>True while a widget of a screen above this component is selected, such as a popup's. That screen keeps the focus.</summary>
    public static bool IsFocusAbove(this Component component) =>
        Focus.Selected?.GetAbove<Canvas>()?.SortingOrder > component.GetAbove<Canvas>()!.SortingOrder;

    /// <summary>Higher values are drawn in front.</summary>
    public static long GetRaycastUIPriority(this InterfaceHit hit) => hit.Canvas.SortingOrder * 10000L + hit.Depth;
}
