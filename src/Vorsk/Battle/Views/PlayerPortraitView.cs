using CharacterSkins;
using UITools;

/// <summary>Shows the portrait of a player who still looks as at the start of the journey, or else one made from what they wear.</summary>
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
