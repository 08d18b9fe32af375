namespace CharacterSkins;

/// <summary>A model that has a <see cref="CharacterSkin"/>.</summary>
public interface ICharacter2DSkin
{
    CharacterSkin? Character2DSkin { get; }
}
