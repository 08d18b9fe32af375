using Tools;

namespace CharacterSkins;

/// <summary>A model with a look.</summary>
public interface ICharacter2DSkin
{
    CharacterSkin? Character2DSkin { get; }
}

/// <summary>Holds the look that the layers below its object draw.</summary>
public sealed class CharacterSkinDataContainer : ReactivePropertyDataContainer<CharacterSkin?>;

public sealed class SkinElementDataContainer : ReactivePropertyDataContainer<SkinElementData?>;

/// <summary>Takes a look from one scene to the next.</summary>
public sealed class CharacterSkinRuntimeDataHolder : RuntimeVariable<CharacterSkin?>;

/// <summary>Dresses its character as the nearest model of the screen looks.</summary>
public sealed class SkinSetterFromModel : Component
{
    protected override void OnStarted()
    {
        var container = this.Get<CharacterSkinDataContainer>()!;
        this.ListenClosestModel<ICharacter2DSkin>().Subscribe(model => container.SetValue(model?.Character2DSkin)).AddTo(this);
    }
}

/// <summary>Dresses the player's character as the player has chosen.</summary>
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
