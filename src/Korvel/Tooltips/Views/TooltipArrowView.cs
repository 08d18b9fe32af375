using UITools;

namespace Tooltips;

/// <summary>Points from the edge of the panel above it to what the tooltip explains.</summary>
public sealed class TooltipArrowView : BasicImage
{
    /// <summary>How far it keeps from the corners.</summary>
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
