using CharacterSkins;

namespace RPG2D.Views;

/// <summary>Applies the skin of its object's NPC to the child figure.</summary>
public sealed class NPCSpriteAnimationsInitializer : Component
{
    protected override void OnCreated() =>
        this.GetBelow<CharacterSkinDataContainer>(includeInactive: true)?.SetValue(this.Get<NPCDataContainer>()?.GetData().GetSkin());
}
