using CharacterSkins;
using RPG2D;
using Tutorial;

/// <summary>Somebody of the world who speaks a step.</summary>
public sealed class NPCTutorialCharacter : TutorialCharacter
{
    [Authored] private NPCData _npc = null!;

    public NPCData Npc => _npc;
}

/// <summary>Shows whoever of the world speaks the step.</summary>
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
