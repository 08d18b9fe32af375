using UITools;

namespace Tooltips;

/// <summary>An arrow on the edge of the parent panel that points at the tooltip's target.</summary>
public sealed class TooltipArrowView : BasicImage
{
    /// <summary>Its minimum distance from the panel's corners.</summary>
    private const float Corner = 28;

    [Authored] private Sprite _up = null!;
    [Authored] private Sprite _down = null!;

    private TooltipModelContainer _data = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        _data = this.GetAbove<TooltipModelContainer>()!;
    }

    /// <summary>Follows the panel, whose size is only known when its texts are laid out.</summary>
    protected override void OnLateUpdate()
    {
        if (_data.Value is not { } model)
            return;

        var panel = Object.Parent!.Rect;
        var (point, area) = (panel.FromWorld(model.ClickPosition), panel.Area);
        var pointsDown = point.Y < area.Center.Y;
        SetSprite(pointsDown ? _down : _up);
        Rect.Pivot = new Vector2(0.5f, pointsDown ? 1 : 0);
        Rect.LocalPosition = new Vector2(
            Math.Clamp(point.X, area.Left + Corner, Math.Max(area.Left + Corner, area.Right - Corner)),
            pointsDown ? area.Bottom + Image.DotSize : area.Top - Image.DotSize);
    }
}
