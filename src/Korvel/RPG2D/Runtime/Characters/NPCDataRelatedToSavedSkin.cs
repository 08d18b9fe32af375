using CharacterSkins;
using Tools;

namespace RPG2D;

/// <summary>An NPC that copies some elements or colours from the player's skin.</summary>
public sealed class NPCDataRelatedToSavedSkin : NPCData
{
    [Authored] private CommonBody[] _commonBodyElements = [];
    [Authored] private SkinSavedDataHolder _savedSkin = null!;

    public bool IsUsingOtherSkin => !_commonBodyElements.IsNullOrEmpty();

    public override CharacterSkin GetSkin() => IsUsingOtherSkin ? GetOverridedSkin() : GetOriginalSkin();

    public CharacterSkin GetOriginalSkin() => base.GetSkin();

    /// <summary>The NPC's skin with the parts copied from the player's current skin.</summary>
    public CharacterSkin GetOverridedSkin()
    {
        var skin = GetOriginalSkin().Clone();
        foreach (var common in _commonBodyElements)
        {
            if (_savedSkin.Skin.GetFirstSkinPart(common.BodyElement) is not { } worn)
                continue;

            var own = skin.GetFirstSkinPart(common.BodyElement);
            if (!common.OnlyColor)
                skin.Replace(own, worn);
            else
                own?.SetColor(worn.GetColor());
        }

        return skin;
    }

    /// <param name="OnlyColor">Keeps the NPC's own element and copies only the player's colour.</param>
    public sealed record CommonBody(BodyElement BodyElement, bool OnlyColor = false);
}
