using Tools;

namespace CharacterSkins;

/// <summary>Sets its character's skin from the nearest parent model.</summary>
public sealed class SkinSetterFromModel : Component
{
    protected override void OnStarted()
    {
        var container = this.Get<CharacterSkinDataContainer>()!;
        this.ListenClosestModel<ICharacter2DSkin>().Subscribe(model => container.SetValue(model?.Character2DSkin)).AddTo(this);
    }
}
