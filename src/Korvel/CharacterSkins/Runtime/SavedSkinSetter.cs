/*
 * Gives the character the shared saved skin, not a copy, after resetting a skin without parts to
 * the default and saving it.
 */
namespace CharacterSkins;

/// <summary>Applies the player's saved skin to its character.</summary>
public sealed class SavedSkinSetter : Component
{
    [Authored] private SkinSavedDataHolder _playerSkin = null!;

    protected override void OnCreated()
    {
        if (_playerSkin.Skin.SkinElements.Count == 0)
            _playerSkin.ResetToDefaultSkin(save: true);
        this.Get<CharacterSkinDataContainer>()!.SetValue(_playerSkin.Skin);
    }
}
