namespace CharacterSkins;

/// <summary>Draws a layer of a character that stands in the world.</summary>
public sealed class CharacterSkinElementRenderer : CharacterSkinLayer
{
    /// <summary>
    /// The depth offset between the layers of one character. It is tiny, so that another character sorts in front of or behind
    /// all of them.
    /// </summary>
    private const float LayerStep = 1 / 65536f;

    [Authored] private int _sortOrderOffset;

    private SpriteRenderer _renderer = null!;

    /// <summary>The character's height above the ground, so that it sorts in front of the seat or roof it is on.</summary>
    public float Height { get; set; }

    public override void Hide() => _renderer.Enabled = false;

    protected override void OnCreated()
    {
        _renderer = this.Get<SpriteRenderer>()!;
        base.OnCreated();
    }

    protected override CharacterSkinPart? PartOf(CharacterSkin skin) => skin.GetSkin(Object.SiblingIndex);

    protected override void Prepare(SkinElementData element, bool isVisible)
    {
        _renderer.Enabled = isVisible;
        _renderer.Raised = Height + (element.GetSortOrder() + _sortOrderOffset) * LayerStep;
    }

    protected override void Show(Sprite? sprite, bool flip) => (_renderer.Sprite, _renderer.FlipX) = (sprite, flip);
}
