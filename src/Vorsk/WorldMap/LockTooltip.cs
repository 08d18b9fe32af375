using Tooltips;

/// <summary>Explains a lock of the map.</summary>
internal static class LockTooltip
{
    /// <summary>At the pointer, or at the selected widget for those who play with keys.</summary>
    public static void Show(TooltipBlueprint blueprint, string text, float verticalOffset)
    {
        var tooltip = TooltipManager.Instance.Create(blueprint).SetText(text).SetVerticalOffset(verticalOffset);
        if (Focus.IsByKeys && Focus.Selected?.Rect is { } selected)
            tooltip.SetClickPosition(selected.ToWorld(selected.Area.Center));
        tooltip.Show();
    }
}
