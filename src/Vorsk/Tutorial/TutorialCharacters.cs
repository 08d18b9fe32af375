using CharacterSkins;
using RPG2D;
using Tutorial;

/// <summary>A tutorial speaker who is an NPC.</summary>
public sealed class NPCTutorialCharacter : TutorialCharacter
{
    [Authored] private NPCData _npc = null!;

    public NPCData Npc => _npc;
}

/// <summary>Shows the NPC who speaks the current step.</summary>
public sealed class TutorialStepNPCView : Component
{
    protected override void OnStarted()
    {
        var skin = this.Get<CharacterSkinDataContainer>()!;
        TutorialManager.Instance?.CurrentTutorialStep
            .Where(static step => step != null)
            .Subscribe(step => skin.SetValue((step!.Character as NPCTutorialCharacter)?.Npc.GetSkin()))
            .AddTo(this);
    }
}
