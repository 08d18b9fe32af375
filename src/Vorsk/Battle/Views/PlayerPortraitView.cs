using CharacterSkins;
using UITools;

/// <summary>Shows the drawn portrait while the player has the default look, otherwise a figure composed from the current skin.</summary>
public sealed class PlayerPortraitView : BasicImage
{
    [Authored] private SkinSavedDataHolder _savedSkin = null!;
    [Authored] private SceneObject _figure = null!;

    protected override void OnEnabled()
    {
        var isDressedAnew = _savedSkin.Skin.SkinElements.Count > 0 && !Parts(_savedSkin.Skin).SequenceEqual(Parts(_savedSkin.GetDefaultSkin()));
        SetEnable(!isDressedAnew);
        _figure.SetActive(isDressedAnew);
    }

    private static IEnumerable<(SkinElementData?, Color)> Parts(CharacterSkin skin) =>
        skin.GetVisibleSkinsBySortOrder().Where(static part => !part.GetSkin()!.IsEmpty()).Select(static part => (part.GetSkin(), part.GetColor()));
}
