using CharacterSkins;

namespace RPG2D.Views;

/// <summary>Applies the skin of the current NPC to its figure.</summary>
public sealed class NPCSkinDataSetterFromReactiveData : Component
{
    protected override void OnCreated()
    {
        var skinData = this.Get<CharacterSkinDataContainer>();
        this.GetAbove<NPCReactiveDataContainer>()?.Property.Subscribe(npc => skinData?.SetValue(npc?.GetSkin())).AddTo(this);
    }
}
