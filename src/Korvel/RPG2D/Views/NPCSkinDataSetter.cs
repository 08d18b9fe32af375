using CharacterSkins;

namespace RPG2D.Views;

/// <summary>Applies the skin of a fixed NPC to its figure.</summary>
public sealed class NPCSkinDataSetter : Component
{
    [Authored] private NPCData _npcData = null!;

    protected override void OnCreated() => this.Get<CharacterSkinDataContainer>()?.SetValue(_npcData.GetSkin());
}
