namespace CharacterSkins;

/// <summary>
/// Draws a portrait of the skin in the container on its object, one layer per image. A skin without portrait sprites, such as an
/// animal, is shown as its whole figure.
/// </summary>
public sealed class SkinPortraitView : Component
{
    /// <summary>Its sprites are named after an element, or after a body element to serve all elements worn on it.</summary>
    [Authored] private string _sheet = "";
    [Authored] private SceneObject _layers = null!;
    [Authored] private SceneObject _figure = null!;

    protected override void OnEnabled() => this.Get<CharacterSkinDataContainer>()!.Property.Subscribe(Show).AddToEnabled(this);

    private void Show(CharacterSkin? skin)
    {
        var pictures = skin?.GetVisibleSkinsBySortOrder()
            .Where(part => !part.GetSkin()!.IsEmpty() && !skin.ShouldBeHidden(part.GetSkin()!))
            .Select(part => SkinColors.Paint(FindPicture(part.GetSkin()!), part.GetColor()))
            .OfType<Sprite>()
            .ToArray() ?? [];
        foreach (var (index, image) in _layers.GetAllBelow<Image>(includeInactive: true).Index())
            image.Enabled = (image.Sprite = pictures.ElementAtOrDefault(index)) != null;
        _figure.SetActive(pictures.Length == 0);
    }

    private Sprite? FindPicture(SkinElementData element) =>
        Assets.Find<Sprite>($"{_sheet}/{element.Key}") ?? Assets.Find<Sprite>($"{_sheet}/{element.BodyElement.Key}");
}
