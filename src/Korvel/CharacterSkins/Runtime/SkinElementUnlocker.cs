/*
 * Passes each listed element to the saved unlock data, asking it to save each time. HasNoEffect is
 * true once all of them are unlocked, and also for an empty list.
 */
using Tools;

namespace CharacterSkins;

/// <summary>Adds elements to the player's wardrobe when it is triggered.</summary>
public sealed class SkinElementUnlocker : Component, ITriggerable
{
    [Authored] private SkinElementData[] _skinElements = [];
    [Authored] private SkinsUnlockedSavedDataHolder _unlockedSkinSaveData = null!;

    public bool HasNoEffect() => Array.TrueForAll(_skinElements, _unlockedSkinSaveData.IsUnlocked);

    public void Trigger(SceneObject? source = null) => Unlock();

    public void Unlock()
    {
        foreach (var element in _skinElements)
            _unlockedSkinSaveData.UnlockSkinElement(element, save: true);
    }
}
