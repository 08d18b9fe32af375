using Tools;

namespace Tooltips;

/// <summary>The content and position of one tooltip.</summary>
/// <param name="ClickPosition">The point that the tooltip refers to, in screen pixels.</param>
/// <param name="VerticalOffset">Its distance from that point, in screen pixels.</param>
/// <param name="Tag">Identifies the tooltip in analytics.</param>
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

/// <summary>Holds the model of the tooltip on its object; null until it first opens.</summary>
public sealed class TooltipModelContainer : ReactivePropertyDataContainer<TooltipModel?>;
