using CharacterSkins;
using Tools;

namespace RPG2D;

/// <summary>Somebody of the world who has a name, a voice and a look.</summary>
public class NPCData : DataAsset, IKey
{
    [Authored] private string _key = "";
    [Authored] private GameText? _npcName;
    [Authored] private float _pitch = 1;
    [Authored] private CharacterSkin _characterSkin = new();
    [Authored] private NPCType? _type;

    public virtual string Key => _key;

    public new GameText? Name => _npcName;

    /// <summary>How high the voice is, as a factor.</summary>
    public float Pitch => _pitch;

    public NPCType? Type => _type;

    public virtual CharacterSkin GetSkin() => _characterSkin;
}

/// <summary>A kind of people. They react alike, for example to gifts that they don't want.</summary>
public sealed class NPCType : DataAsset;

/// <summary>Somebody who wears something of what the player wears, or its colours.</summary>
public sealed class NPCDataRelatedToSavedSkin : NPCData
{
    [Authored] private CommonBody[] _commonBodyElements = [];
    [Authored] private SkinSavedDataHolder _savedSkin = null!;

    public bool IsUsingOtherSkin => !_commonBodyElements.IsNullOrEmpty();

    public override CharacterSkin GetSkin() => IsUsingOtherSkin ? GetOverridedSkin() : GetOriginalSkin();

    public CharacterSkin GetOriginalSkin() => base.GetSkin();

    /// <summary>The look with what is taken from the player as the player is dressed now.</summary>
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

    /// <param name="OnlyColor">Keeps the own thing and gives it the player's colour.</param>
    public sealed record CommonBody(BodyElement BodyElement, bool OnlyColor = false);
}

public sealed class NPCDataList : StaticDataHolder<NPCData[]>;

/// <summary>Says who its object is.</summary>
public sealed class NPCDataContainer : ScriptableDataContainer<NPCData>;

/// <summary>Holds somebody who changes, such as the one who speaks.</summary>
public sealed class NPCReactiveDataContainer : ReactivePropertyDataContainer<NPCData?>;
