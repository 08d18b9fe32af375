using CharacterSkins;
using Tools;

namespace RPG2D;

/// <summary>A non-player character: its name, voice and skin.</summary>
public class NPCData : DataAsset, IKey
{
    [Authored] private string _key = "";
    [Authored] private GameText? _npcName;
    [Authored] private float _pitch = 1;
    [Authored] private CharacterSkin _characterSkin = new();
    [Authored] private NPCType? _type;

    public virtual string Key => _key;

    public new GameText? Name => _npcName;

    /// <summary>The pitch of the voice, as a factor.</summary>
    public float Pitch => _pitch;

    public NPCType? Type => _type;

    public virtual CharacterSkin GetSkin() => _characterSkin;
}

/// <summary>A category of NPCs that share reactions, for example to unwanted gifts.</summary>
public sealed class NPCType : DataAsset;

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

public sealed class NPCDataList : StaticDataHolder<NPCData[]>;

/// <summary>Holds the <see cref="NPCData"/> of its object.</summary>
public sealed class NPCDataContainer : ScriptableDataContainer<NPCData>;

/// <summary>Holds an <see cref="NPCData"/> that can change, such as the current speaker.</summary>
public sealed class NPCReactiveDataContainer : ReactivePropertyDataContainer<NPCData?>;
