using Tools;

namespace CharacterSkins;

/// <summary>A model that has a <see cref="CharacterSkin"/>.</summary>
public interface ICharacter2DSkin
{
    CharacterSkin? Character2DSkin { get; }
}

/// <summary>Holds the <see cref="CharacterSkin"/> that its child layers draw.</summary>
public sealed class CharacterSkinDataContainer : ReactivePropertyDataContainer<CharacterSkin?>;

public sealed class SkinElementDataContainer : ReactivePropertyDataContainer<SkinElementData?>;

/// <summary>Carries a <see cref="CharacterSkin"/> across scene loads.</summary>
public sealed class CharacterSkinRuntimeDataHolder : RuntimeVariable<CharacterSkin?>;

/// <summary>Sets its character's skin from the nearest parent model.</summary>
public sealed class SkinSetterFromModel : Component
{
    protected override void OnStarted()
    {
        var container = this.Get<CharacterSkinDataContainer>()!;
        this.ListenClosestModel<ICharacter2DSkin>().Subscribe(model => container.SetValue(model?.Character2DSkin)).AddTo(this);
    }
}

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
