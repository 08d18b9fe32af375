/*
 * Pairs a worn element, which may be null, with a colour and announces changes to each separately.
 * Setters ignore equal values, so subscribers hear only real changes.
 */
using Tools;
using Tools2D;

namespace RPG2D;

/// <summary>One thing that a character wears, and its colour.</summary>
public sealed class CharacterSkinPart : ISprite, IColor, IDirectionalAnimatedSprite
{
    private readonly Subject<Color> _colorChanged = new();
    private readonly Subject<SkinElementData?> _skinChanged = new();
    private SkinElementData? _skin;
    private Color _color = Color.White;

    public CharacterSkinPart() { }

    public CharacterSkinPart(SkinElementData? skin, Color color) => (_skin, _color) = (skin, color);

    /// <summary>
    /// Copies the element and colour but not the subscribers, so changes to the copy do not reach
    /// those of the other part.
    /// </summary>
    public CharacterSkinPart(CharacterSkinPart other) : this(other._skin, other._color) { }

    public Sprite? Sprite => _skin?.GetPreviewSprite();

    public Color Color => _color;

    public SkinElementData? GetSkin() => _skin;

    public Color GetColor() => _color;

    /// <summary>
    /// Call it only while an element is set; Sprite gives null for an empty part instead.
    /// </summary>
    public Sprite? GetSprite(Direction2D direction, int frame) => _skin!.GetSprite(direction, frame);

    public Observable<SkinElementData?> SkinChanged() => _skinChanged;

    public Observable<Color> ColorChanged() => _colorChanged;

    public void SetSkin(SkinElementData? element)
    {
        if (_skin == element)
            return;

        // Stored before the notice, so that a subscriber calling GetSkin gets the new element.
        _skin = element;
        _skinChanged.OnNext(element);
    }

    public void SetColor(Color color)
    {
        if (_color == color)
            return;

        _color = color;
        _colorChanged.OnNext(color);
    }
}
