/*
 * Pairs an optional sprite with a tint, behind interfaces that let a consumer ask for the sprite,
 * the colour or both.
 */
namespace Tools;

public interface ISprite
{
    Sprite? Sprite { get; }
}

public interface IColor
{
    Color Color { get; }
}

public interface ISpriteWithColor : ISprite, IColor;

/// <summary>A sprite with its tint; white leaves it as it is.</summary>
public sealed class SpriteWithColor : ISpriteWithColor
{
    [Authored] private Sprite? _sprite;
    [Authored] private Color _color = Color.White;

    /// <summary>
    /// Leaves the sprite null and the tint white unless authored values replace them.
    /// </summary>
    public SpriteWithColor() { }

    public SpriteWithColor(Sprite? sprite, Color color) => (_sprite, _color) = (sprite, color);

    public Sprite? Sprite => _sprite;

    public Color Color => _color;
}
