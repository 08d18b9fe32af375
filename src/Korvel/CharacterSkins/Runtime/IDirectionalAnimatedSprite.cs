using Tools2D;

namespace CharacterSkins;

/// <summary>Provides a sprite for each direction and walk frame.</summary>
public interface IDirectionalAnimatedSprite
{
    Sprite? GetSprite(Direction2D direction, int frame);
}
