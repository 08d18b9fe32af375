/*
 * Collects the settings of one tooltip in a chain of calls that ends with Show. Each Set method
 * makes a changed copy of the immutable model, stores it in the same builder and returns that
 * builder, so the last value set for a property wins. The displayer reads the model when Show is
 * called, so later settings don't reach the tooltip already requested.
 */
namespace Tooltips;

/// <summary>Builds a tooltip step by step, then shows it.</summary>
public sealed class TooltipBuilder(TooltipDisplayer displayer, TooltipBlueprint blueprint, TooltipModel model)
{
    public TooltipDisplayer Displayer { get; } = displayer;

    public TooltipBlueprint Blueprint { get; } = blueprint;

    public TooltipModel Model { get; set; } = model;
}

public static class TooltipBuilderExtensions
{
    public static TooltipBuilder SetText(this TooltipBuilder builder, string text) =>
        builder.With(builder.Model with { Text = text });

    /// <summary>
    /// With null or an empty title, TooltipTitleView deactivates its object.
    /// </summary>
    public static TooltipBuilder SetTitle(this TooltipBuilder builder, string? title) =>
        builder.With(builder.Model with { Title = title });

    public static TooltipBuilder SetSubText(this TooltipBuilder builder, string subText) =>
        builder.With(builder.Model with { SubText = subText });

    public static TooltipBuilder SetTag(this TooltipBuilder builder, string tag) =>
        builder.With(builder.Model with { Tag = tag });

    /// <summary>
    /// Replaces the point that TooltipManager.Create took from the pointer, link or focused widget.
    /// </summary>
    public static TooltipBuilder SetClickPosition(this TooltipBuilder builder, Vector2 clickPosition) =>
        builder.With(builder.Model with { ClickPosition = clickPosition });

    /// <summary>
    /// Give a distance without a direction: TooltipPositionnerView adds 60 for a point in the lower
    /// half of the screen and subtracts 60 otherwise.
    /// </summary>
    public static TooltipBuilder SetVerticalOffset(this TooltipBuilder builder, float verticalOffset) =>
        builder.With(builder.Model with { VerticalOffset = verticalOffset });

    /// <summary>
    /// True makes the displayer skip closing the tooltips that are already open.
    /// </summary>
    public static TooltipBuilder SetIsSubTooltip(this TooltipBuilder builder, bool isSubTooltip) =>
        builder.With(builder.Model with { IsSubTooltip = isSubTooltip });

    public static TooltipBuilder SetImage(this TooltipBuilder builder, Sprite? image) =>
        builder.With(builder.Model with { Image = image });

    public static TooltipBuilder SetSound(this TooltipBuilder builder, AudioClip? sound) =>
        builder.With(builder.Model with { Sound = sound });

    /// <summary>Opens the tooltip two frames later and returns its object.</summary>
    public static SceneObject Show(this TooltipBuilder builder) => builder.Displayer.Show(builder);

    private static TooltipBuilder With(this TooltipBuilder builder, TooltipModel model)
    {
        builder.Model = model;
        return builder;
    }
}
