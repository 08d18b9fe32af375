using Tools;
using Tools2D;

namespace CharacterSkins;

/// <summary>
/// One worn element and its colour. If a save names an element that no longer exists, the part is kept with a null element and
/// draws nothing.
/// </summary>
public sealed class CharacterSkinPart : ISprite, IColor, IDirectionalAnimatedSprite
{
    [Authored] private SkinElementData? _skin;
    [Authored] private Color _color = Color.White;

    private readonly Subject<Color> _colorChanged = new();
    private readonly Subject<SkinElementData?> _skinChanged = new();

    public CharacterSkinPart() { }

    public CharacterSkinPart(SkinElementData? skin, Color color) => (_skin, _color) = (skin, color);

    public CharacterSkinPart(CharacterSkinPart other) : this(other._skin, other._color) { }

    public Sprite? Sprite => _skin?.GetPreviewSprite();

    public Color Color => _color;

    public SkinElementData? GetSkin() => _skin;

    public Color GetColor() => _color;

    public Sprite? GetSprite(Direction2D direction, int frame) => _skin?.GetSprite(direction, frame);

    public Observable<SkinElementData?> SkinChanged() => _skinChanged;

    public Observable<Color> ColorChanged() => _colorChanged;

    public void SetSkin(SkinElementData? skin)
    {
        if (_skin == skin)
            return;

        _skin = skin;
        _skinChanged.OnNext(skin);
    }

    public void SetColor(Color color)
    {
        if (_color == color)
            return;

        _color = color;
        _colorChanged.OnNext(color);
    }
}
