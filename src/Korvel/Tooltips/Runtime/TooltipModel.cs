using Tools;

namespace Tooltips;

/// <summary>What one tooltip explains, and where.</summary>
/// <param name="ClickPosition">The point that it explains, in pixels of the screen.</param>
/// <param name="VerticalOffset">How far from that point it keeps, in pixels of the screen.</param>
/// <param name="Tag">What it counts as where the game notes how it is played.</param>
/// <param name="IsSubTooltip">True to leave other tooltips open, because it explains a part of one.</param>
public sealed record TooltipModel(
    Vector2 ClickPosition = default,
    float VerticalOffset = 60,
    string Text = "",
    Sprite? Image = null,
    string? Title = null,
    string SubText = "",
    string Tag = "none",
    AudioClip? Sound = null,
    bool IsSubTooltip = false);

/// <summary>Holds what the tooltip on its object shows; none before it opens for the first time.</summary>
public sealed class TooltipModelContainer : ReactivePropertyDataContainer<TooltipModel?>;
