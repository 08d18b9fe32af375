using InputSystemTools;
using UIFlow;

namespace Tests.UIFlowTests;

/// <summary>What lies above what, as the last picture showed it.</summary>
internal static class PictureLayers
{
    private static readonly List<InterfaceHit> Hits = [];
    private static readonly List<Selectable> Widgets = [];

    /// <summary>The topmost canvas with a graphic that keeps the pointer from the whole screen. Screens that are fading out don't count.</summary>
    public static Canvas? FindTop()
    {
        var (right, top) = (Screen.Width - 1, Screen.Height - 1);
        var covers = HitsAt(1, 1).FindAll(static hit => hit.Object.GetAbove<UIScreenDisplayer>() is not { Screen.IsInStack.Value: false });
        foreach (var (x, y) in ((int, int)[])[(1, top), (right, 1), (right, top), (right / 2, top / 2)])
        {
            if (covers.Count == 0)
                return null;

            var hits = HitsAt(x, y);
            covers.RemoveAll(cover => !hits.Exists(hit => hit.Object == cover.Object));
        }

        return covers.Count > 0 ? covers[0].Canvas : null;
    }

    public static bool IsKeyboard(Canvas? layer) => layer == OnScreenVirtualKeyboard.Instance.Get<Canvas>();

    public static bool IsBelow(SceneObject thing, Canvas? layer)
    {
        if (!layer.Exists() || thing.GetAbove<Canvas>() is not { } own || own.Object.IsWithin(layer.Object))
            return false;

        return own.SortingOrder != layer.SortingOrder ? own.SortingOrder < layer.SortingOrder : SceneOrder.Compare(own.Object, layer.Object) < 0;
    }

    /// <summary>
    /// What a press may not change below the layer: the values of the widgets, which screens are closed, and what is selected there. Null
    /// stands for an open screen and for no selection. Only the on-screen keyboard writes into a field below it.
    /// </summary>
    public static Dictionary<string, string?> DescribeBelow(Canvas? layer)
    {
        var isWriting = IsKeyboard(layer);
        var states = new Dictionary<string, string?> { ["the selection"] = null };
        foreach (var displayer in Scenes.FindAll<UIScreenDisplayer>())
            if (IsBelow(displayer.Object, layer))
                states[$"the screen {displayer.Screen.Name}"] = displayer.Screen.IsInStack.Value ? null : "closed";

        Widgets.Clear();
        Canvas.CollectWidgets(Widgets);
        foreach (var widget in Widgets)
        {
            if (!IsBelow(widget.Object, layer) || isWriting && widget is TextField)
                continue;

            var name = NameOf(widget.Object);
            states[name] = ValueOf(widget);
            if (Focus.Selected == widget.Object)
                states["the selection"] = name;
        }

        return states;
    }

    /// <summary>A widget of the layer at which keys may begin: the player can see and click it, and it neither leaves nor takes a text.</summary>
    public static Selectable? FindStart(Canvas layer, bool orWayOut = true)
    {
        Widgets.Clear();
        Canvas.CollectWidgets(Widgets);
        return Widgets.Find(widget => widget is { IsInteractable: true, KeyReach: not (KeyReach.None or KeyReach.NotFirst) } and not TextField
            && (orWayOut || !IsWayOut(widget))
            && !IsBelow(widget.Object, layer)
            && Canvas.FindTopmost(widget.Rect.ToWorld(widget.Rect.Area.Center))?.IsWithin(widget.Object) == true
            && IsOpaque(widget.Object));
    }

    /// <summary>True for a button that closes its screen, unless that is what most players want next.</summary>
    public static bool IsWayOut(Selectable widget) => widget.KeyReach != KeyReach.First && widget.Get<CloseThisScreenButton>() != null;

    /// <summary>The path of an object from its screen on.</summary>
    public static string NameOf(SceneObject? thing)
    {
        if (!thing.Exists())
            return "the world";

        return thing.GetAbove<UIScreenDisplayer>() is { } displayer ? displayer.Screen.Name + thing.Path()[displayer.Object.Path().Length..] : thing.Path();
    }

    private static List<InterfaceHit> HitsAt(int x, int y)
    {
        Hits.Clear();
        Canvas.FindHits(new Vector2(x, y), Hits);
        return Hits;
    }

    private static string? ValueOf(Selectable widget) => widget switch
    {
        TextField field => field.Text,
        Toggle toggle => $"{toggle.IsOn}",
        Slider slider => $"{slider.Value}",
        Dropdown dropdown => $"{dropdown.Value}",
        _ => null,
    };

    private static bool IsOpaque(SceneObject shown)
    {
        for (var at = shown; at != null; at = at.Parent)
            if (at.Get<CanvasGroup>() is { Alpha: < 1 })
                return false;

        return true;
    }
}
