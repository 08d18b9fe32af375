/*
 * Joins a text with an arrow sprite chosen by its direction, and gives the plain text when there
 * is no direction.
 */
using Tools;
using SpriteUtils = TextTools.SpriteUtils;

/// <summary>A text with an arrow, such as that of a signpost.</summary>
public sealed class DirectionalGameText : GameText
{
    public static readonly Color ArrowColor = Color.White;

    [Authored] private Direction _direction;

    public enum Direction
    {
        None = 0,
        Left = 1,
        Right = 2,
        Top = 3,
        Down = 4,
    }

    public string GetArrowText() => _direction switch
    {
        Direction.Left => SpriteUtils.GetSprite("ArrowLeft", ArrowColor),
        Direction.Right => SpriteUtils.GetSprite("ArrowRight", ArrowColor),
        Direction.Top => SpriteUtils.GetSprite("ArrowUp", ArrowColor),
        Direction.Down => SpriteUtils.GetSprite("ArrowDown", ArrowColor),
        _ => "",
    };

    /// <summary>
    /// Right puts the arrow after the text; left, top and down put it before. None needs its own
    /// case, because the last one would add a leading space before the text even with an empty
    /// arrow.
    /// </summary>
    public override string ToString() => _direction switch
    {
        Direction.None => base.ToString(),
        Direction.Right => $"{base.ToString()} {GetArrowText()}",
        _ => $"{GetArrowText()} {base.ToString()}",
    };
}
