namespace Engine2D;

/// <summary>
/// Places interface objects. "anchor" names a place in the parent ("topLeft", "center", "bottom") or a stretch
/// ("stretch", "stretchTop"); "at" is the distance from there, "size" the size, and "margin" the distance to the parent's
/// edges where the object stretches. The anchor's name alone is enough where nothing else is to be said.
/// </summary>
internal static class RectContent
{
    private static readonly Dictionary<string, (Vector2 Min, Vector2 Max)> Anchors = new()
    {
        ["topLeft"] = Point(0, 1),
        ["top"] = Point(0.5f, 1),
        ["topRight"] = Point(1, 1),
        ["left"] = Point(0, 0.5f),
        ["center"] = Point(0.5f, 0.5f),
        ["right"] = Point(1, 0.5f),
        ["bottomLeft"] = Point(0, 0),
        ["bottom"] = Point(0.5f, 0),
        ["bottomRight"] = Point(1, 0),
        ["stretch"] = (Vector2.Zero, Vector2.One),
        ["stretchTop"] = (new Vector2(0, 1), Vector2.One),
        ["stretchMiddle"] = (new Vector2(0, 0.5f), new Vector2(1, 0.5f)),
        ["stretchBottom"] = (Vector2.Zero, new Vector2(1, 0)),
        ["stretchLeft"] = (Vector2.Zero, new Vector2(0, 1)),
        ["stretchCenter"] = (new Vector2(0.5f, 0), new Vector2(0.5f, 1)),
        ["stretchRight"] = (new Vector2(1, 0), Vector2.One),
    };

    private static readonly string[] Names = ["anchor", "pivot", "at", "size", "margin"];

    public static void Apply(ContentNode node, RectTransform rect)
    {
        if (node.IsText)
        {
            SetAnchor(node, rect);
            return;
        }

        foreach (var unknown in node.AsObject().Where(value => !Names.Contains(value.Key)))
            throw unknown.Error($"A \"rect\" has no \"{unknown.Key}\"{Spelling.Suggest(unknown.Key, Names)}");

        if (node["anchor"] is { } anchor)
            SetAnchor(anchor, rect);
        if (node["pivot"] is { } pivot)
            rect.Pivot = pivot.IsText ? Find(pivot).Min : pivot.AsVector();
        if (node["at"] is { } at)
            rect.AnchoredPosition = at.AsVector();
        if (node["size"] is { } size)
            rect.SizeDelta = size.AsVector();
        if (node["margin"] is { } margin)
            SetMargin(margin, rect);
    }

    /// <summary>Also sets the pivot: an object anchored at the top right is placed by its own top right corner.</summary>
    private static void SetAnchor(ContentNode anchor, RectTransform rect)
    {
        var (min, max) = anchor.IsList && anchor.Items.Length == 4 ? FourNumbers(anchor)
            : anchor.IsList ? (anchor.AsVector(), anchor.AsVector())
            : Find(anchor);
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (min, max, (min + max) / 2);
    }

    /// <summary>One number for all sides, or left, top, right and bottom. It has no effect on an axis that doesn't stretch.</summary>
    private static void SetMargin(ContentNode margin, RectTransform rect)
    {
        if (rect.AnchorMin == rect.AnchorMax)
            throw margin.Error("Only an object that stretches has a margin.");

        var sides = margin.IsNumber ? [margin, margin, margin, margin] : margin.AsList();
        if (sides.Length != 4)
            throw margin.Unfit("one number or four [left, top, right, bottom]");

        var (left, top, right, bottom) =
            ((float)sides[0].AsNumber(), (float)sides[1].AsNumber(), (float)sides[2].AsNumber(), (float)sides[3].AsNumber());
        var (position, size) = (rect.AnchoredPosition, rect.SizeDelta);
        if (rect.AnchorMin.X != rect.AnchorMax.X)
            (position.X, size.X) = (left - rect.Pivot.X * (left + right), -left - right);
        if (rect.AnchorMin.Y != rect.AnchorMax.Y)
            (position.Y, size.Y) = (bottom - rect.Pivot.Y * (bottom + top), -bottom - top);
        (rect.AnchoredPosition, rect.SizeDelta) = (position, size);
    }

    private static (Vector2 Min, Vector2 Max) Find(ContentNode name) =>
        Anchors.TryGetValue(name.AsText(), out var found)
            ? found
            : throw name.Error($"There is no anchor \"{name.Text}\"{Spelling.Suggest(name.Text, Anchors.Keys)}");

    private static (Vector2 Min, Vector2 Max) FourNumbers(ContentNode anchor) => (
        new Vector2((float)anchor.Items[0].AsNumber(), (float)anchor.Items[1].AsNumber()),
        new Vector2((float)anchor.Items[2].AsNumber(), (float)anchor.Items[3].AsNumber()));

    private static (Vector2 Min, Vector2 Max) Point(float x, float y) => (new Vector2(x, y), new Vector2(x, y));
}
