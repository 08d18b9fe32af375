namespace Engine2D;

/// <summary>Finds the widget that lies in a direction, among those that a click could reach.</summary>
internal static class Neighbours
{
    /// <summary>The cost of a pixel of sideways offset, relative to a pixel in the direction of travel.</summary>
    private const float SidewaysCost = 20;

    /// <summary>A penalty larger than the cost of any distance on the screen.</summary>
    private const float LastChoice = 1e6f;

    private static readonly List<Selectable> Widgets = [];

    /// <param name="list">If given, only its widgets count.</param>
    public static Selectable? Find(Selectable from, Point step, ScrollView? list = null)
    {
        var direction = step.ToVector2();
        var start = MarkedArea(from);
        Selectable? nearest = null;
        var least = float.MaxValue;
        foreach (var widget in Collect())
        {
            var area = MarkedArea(widget);
            if (widget == from || Cost(start, area, direction, leaves: widget.KeyReach == KeyReach.NotFirst) is not { } cost)
                continue;

            if (widget.KeyReach == KeyReach.NotFirst && IsBehindDisabled(start, area))
            {
                if (cost >= LastChoice)
                    continue;
                cost += LastChoice;
            }

            if (cost >= least || list != null && widget.GetAbove<ScrollView>() != list || !IsReachable(widget))
                continue;

            (nearest, least) = (widget, cost);
        }

        return nearest;
    }

    /// <summary>
    /// The widget at which keys begin: the one marked as first, else the one at the upper left. Where something has gone, it is the main button,
    /// else the nearest beside it in its row or list, else the nearest.
    /// </summary>
    /// <param name="part">If given, only its widgets count.</param>
    /// <param name="onlyMarked">True if only widgets that are marked as first count.</param>
    /// <param name="orElseAny">
    /// True if the player asks for one. Otherwise it is never one that leaves or loses something, nor a text field, which would take what is typed.
    /// </param>
    public static Selectable? FindStart(Vector2? gone = null, SceneObject? part = null, bool onlyMarked = false, bool orElseAny = false)
    {
        Selectable? start = null;
        var least = float.MaxValue;
        foreach (var widget in Collect())
        {
            if (onlyMarked && widget.KeyReach != KeyReach.First)
                continue;

            var isNever = widget.KeyReach == KeyReach.NotFirst || widget is TextField { KeyReach: not KeyReach.First };
            if (widget.KeyReach == KeyReach.None || isNever && !orElseAny || part != null && !widget.Object.IsWithin(part) || !Focus.Reaches(widget))
                continue;

            var area = ScreenArea(widget);
            var cost = (gone is { } place ? Vector2.Distance(area.Center, place) : area.Left - area.Top * SidewaysCost) + widget.KeyReach switch
            {
                KeyReach.First => -2 * LastChoice,
                KeyReach.Main when gone != null => -LastChoice,
                KeyReach.NotFirst => LastChoice,
                _ when gone != null && widget.Object.Parent == Focus.LastSelected?.Parent => -LastChoice / 2,
                _ => 0,
            };
            if (cost < least && IsReachable(widget))
                (start, least) = (widget, cost);
        }

        return start;
    }

    /// <summary>The widget that the submit key takes while nothing is selected.</summary>
    public static Selectable? FindMain() =>
        Collect().Find(static widget => widget.KeyReach is KeyReach.First or KeyReach.Main && Focus.Reaches(widget) && IsReachable(widget));

    private static List<Selectable> Collect()
    {
        Widgets.Clear();
        Canvas.CollectWidgets(Widgets);
        return Widgets;
    }

    /// <summary>
    /// Null for a widget that is not in that direction: behind, or beside in the same row. An exit button
    /// (<paramref name="leaves"/>) must be straight ahead, or the only widget above or below.
    /// </summary>
    private static float? Cost(Area from, Area to, Vector2 direction, bool leaves)
    {
        var way = to.Center - from.Center;
        var reach = (from.Size + to.Size) / 2;
        var (ahead, aheadReach, aside, asideReach) = direction.X != 0
            ? (way.X * direction.X, reach.X, Math.Abs(way.Y), reach.Y)
            : (way.Y * direction.Y, reach.Y, Math.Abs(way.X), reach.X);
        if (ahead < 1 || (aside >= asideReach && ahead < aheadReach))
            return null;

        var (gapAhead, gapAside) = (Math.Max(0, ahead - aheadReach), Math.Max(0, aside - asideReach));
        leaves &= gapAside > 0;
        if (leaves && direction.X != 0)
            return null;

        return gapAhead + gapAside * SidewaysCost + (aside + ahead) / 100 + (leaves ? LastChoice : 0);
    }

    /// <summary>
    /// True if a disabled widget, such as a card that was matched, lies between. Who moves towards its row then doesn't want to leave, and
    /// never gets to an exit that isn't straight ahead.
    /// </summary>
    private static bool IsBehindDisabled(Area from, Area to)
    {
        var way = Area.Between(Vector2.Min(from.Center, to.Center), Vector2.Max(from.Center, to.Center));
        return Widgets.Exists(widget => !widget.IsInteractable && widget.KeyReach != KeyReach.None && ScreenArea(widget).Overlaps(way));
    }

    private static bool IsReachable(Selectable widget)
    {
        if (!widget.IsInteractable || widget.KeyReach == KeyReach.None)
            return false;

        var area = ScreenArea(widget);
        var quarter = area.Size / 4;
        return IsUncovered(widget, area.Center)
            || IsUncovered(widget, area.Center - quarter)
            || IsUncovered(widget, area.Center + quarter);
    }

    private static bool IsUncovered(Selectable widget, Vector2 screenPoint) =>
        Canvas.FindTopmost(screenPoint)?.GetAbove<Selectable>() == widget;

    /// <summary>The area that is highlighted when the widget is selected, such as the whole row that contains a slider.</summary>
    private static Area MarkedArea(Selectable widget)
    {
        var own = ScreenArea(widget);
        if (widget.Mark is not { } mark)
            return own;

        var marked = ScreenArea(mark);
        return Area.Between(Vector2.Min(own.Min, marked.Min), Vector2.Max(own.Max, marked.Max));
    }

    private static Area ScreenArea(Selectable widget) => ScreenArea(widget.Rect);

    private static Area ScreenArea(RectTransform rect)
    {
        var area = rect.Area;
        var (a, b) = (rect.ToWorld(area.Min), rect.ToWorld(area.Max));
        return Area.Between(Vector2.Min(a, b), Vector2.Max(a, b));
    }
}
