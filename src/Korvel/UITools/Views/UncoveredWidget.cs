namespace UITools;

/// <summary>Marks a widget that the bubbles and prompts of the world cover only while it is faded: they lie below or beside it instead.</summary>
public sealed class UncoveredWidget : Component
{
    private static readonly List<UncoveredWidget> Shown = [];

    static UncoveredWidget() => Engine.OnReset(Shown.Clear);

    private bool IsFaded => this.Get<CanvasGroup>() is { Alpha: < 1 };

    /// <summary>The offset that moves the area of the screen away from all such widgets.</summary>
    public static Vector2 FindWayBeside(Area covering, float margin)
    {
        var way = Vector2.Zero;
        foreach (var widget in Shown)
        {
            if (widget.IsFaded)
                continue;

            var (rect, here) = (widget.Rect, new Area(covering.Min + way, covering.Size));
            var uncovered = Area.Between(rect.ToWorld(rect.Area.Min) - new Vector2(margin), rect.ToWorld(rect.Area.Max) + new Vector2(margin));
            if (uncovered.Overlaps(here))
                way += FindShortestWay(here, uncovered, margin);
        }

        return way;
    }

    protected override void OnEnabled() => Shown.Add(this);

    protected override void OnDisabled() => Shown.Remove(this);

    /// <summary>Down, or to a side that has room.</summary>
    private static Vector2 FindShortestWay(Area here, Area uncovered, float margin)
    {
        var way = new Vector2(0, uncovered.Min.Y - here.Max.Y);
        foreach (var aside in (ReadOnlySpan<float>)[uncovered.Min.X - here.Max.X, uncovered.Max.X - here.Min.X])
            if (Math.Abs(aside) < way.Length() && here.Min.X + aside >= margin && here.Max.X + aside <= Screen.Width - margin)
                way = new Vector2(aside, 0);

        return way;
    }
}
