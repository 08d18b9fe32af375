namespace TextTools;

/// <summary>Queries on a <see cref="Label"/> for typing, animations and clicks.</summary>
public static class TMPTextExtensions
{
    /// <summary>The distance in screen pixels beyond which a click counts as outside the text.</summary>
    private const float FarDistance = 350;

    public static int GetVisibleCharacterCount(this Label label)
    {
        var count = 0;
        foreach (ref readonly var character in label.Characters)
            if (character.IsVisible)
                count++;

        return count;
    }

    /// <summary>Also false for a character that is laid out but not revealed yet.</summary>
    public static bool IsCharacterMeshVisible(this Label label, int i)
    {
        var characters = label.Characters;
        return i < characters.Length && characters[i].IsVisible && label.Vertices[characters[i].FirstVertex].Color.A != 0;
    }

    public static int TotalPages(this Label label) => label.IsPaged ? Math.Max(label.PageCount, 1) : 1;

    /// <summary>The current page, starting at 1.</summary>
    public static int CurrentPage(this Label label) => label.IsPaged ? label.Page : 1;

    public static int CurrentPageIndex(this Label label) => label.CurrentPage() - 1;

    public static TextPage CurrentPageInfo(this Label label) => label.Pages[label.CurrentPageIndex()];

    public static bool HasOnlyOnePage(this Label label) => label.TotalPages() == 1;

    public static bool IsLastPage(this Label label) => label.CurrentPage() >= label.TotalPages();

    public static bool IsFirstPage(this Label label) => label.CurrentPage() < 2;

    public static bool IsFarEnough(this Label label, Vector2 localPosition, Vector2 clickPosition) =>
        Vector2.Distance(label.Rect.ToWorld(localPosition), clickPosition) > FarDistance;

    /// <summary>True if a click at this screen point is not on or near the text.</summary>
    public static bool IsOutsideText(this Label label, Vector2 position)
    {
        if (!label.FindLink(position).IsEmpty())
            return false;

        var nearest = label.FindNearestCharacter(position);
        if (nearest < 0)
            return true;

        var area = label.Characters[nearest].Area;
        return label.IsFarEnough(area.Min, position) && label.IsFarEnough(new Vector2(area.Right, area.Bottom), position);
    }
}
