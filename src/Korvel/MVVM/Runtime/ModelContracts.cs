/*
 * Declares one small read-only interface per aspect of a model, so that a model implements just
 * those it has. Views take such an interface as their type parameter, listen to the nearest model
 * and fall back to a neutral look when it lacks the interface.
 */
namespace MVVM;

// Further model interfaces, in addition to the shared ones in Tools.

public interface IEmail
{
    string? Email { get; }
}

public interface IDateText
{
    string? DateText { get; }
}

public interface IDurationText
{
    string? DurationText { get; }
}

public interface IRankText
{
    string? RankText { get; }
}

public interface IScoreText
{
    string? ScoreText { get; }
}

public interface IOpacity
{
    /// <summary>
    /// Used as the alpha of a canvas group, where 1 is opaque.
    /// </summary>
    float Opacity { get; }
}

public interface IImageOpacity
{
    float ImageOpacity { get; }
}

public interface IBackgroundColor
{
    Color BackgroundColor { get; }
}

public interface ITextColor
{
    Color TextColor { get; }
}

public interface IUnderlineColor
{
    Color UnderlineColor { get; }
}

public interface IBackgroundMaterial
{
    Material? BackgroundMaterial { get; }
}

public interface IDisplayBackground
{
    bool DisplayBackground { get; }
}

public interface IDisplayDeleteButton
{
    bool DisplayDeleteButton { get; }
}

public interface IDisplayIndicator
{
    bool DisplayIndicator { get; }
}

public interface IDisplaySecondaryIndicator
{
    bool DisplaySecondaryIndicator { get; }
}

public interface IDisplayLock
{
    bool DisplayLock { get; }
}

public interface IRaycastPadding
{
    Padding RaycastPadding { get; }
}

public interface IClickAction
{
    /// <summary>
    /// Null makes a click do nothing, as ClickActionButton checks before invoking it.
    /// </summary>
    Action? ClickAction { get; }
}
