/*
 * Shows one skin layer as an interface image, using the sibling index as a position in the skin's
 * sort order. Prepare only records whether the element may be seen. Show, which the base class
 * calls afterwards, combines that with the sprite.
 */
namespace CharacterSkins;

/// <summary>Draws a layer of a character in the interface. Layers are stacked in sibling order.</summary>
public sealed class CharacterSkinElementUIView : CharacterSkinLayer
{
    private Image _image = null!;
    private bool _imageShouldBeHidden;

    public override void Hide() => _image.Enabled = false;

    protected override void OnCreated()
    {
        _image = this.Get<Image>()!;
        base.OnCreated();
    }

    protected override CharacterSkinPart? PartOf(CharacterSkin skin) => skin.GetSkinBySortOrder(Object.SiblingIndex);

    protected override void Prepare(SkinElementData element, bool isVisible) => _imageShouldBeHidden = !isVisible;

    protected override void Show(Sprite? sprite, bool flip)
    {
        _image.Sprite = sprite;
        // Decided anew for each sprite, because a null one must hide the image even when the
        // element is visible.
        _image.Enabled = sprite != null && !_imageShouldBeHidden;
        Rect.LocalScale = new Vector2(flip ? -1 : 1, 1);
    }
}
