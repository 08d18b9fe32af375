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
