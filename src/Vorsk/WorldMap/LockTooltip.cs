using Tooltips;

/// <summary>The tooltip of a locked place on the map.</summary>
internal static class LockTooltip
{
    /// <summary>Shown at the pointer, or at the focused widget with keyboard or gamepad.</summary>
    public static void Show(TooltipBlueprint blueprint, string text, float verticalOffset)
    {
        var tooltip = TooltipManager.Instance.Create(blueprint).SetText(text).SetVerticalOffset(verticalOffset);
        if (Focus.IsByKeys && Focus.Selected?.Rect is { } selected)
            tooltip.SetClickPosition(selected.ToWorld(selected.Area.Center));
        tooltip.Show();
    }
}
