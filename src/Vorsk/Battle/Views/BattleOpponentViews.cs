using CharacterSkins;
using Localization;
using RPG2D;
using TextTools;

// Who fights, and where.

/// <summary>Gives its graphic the colours of the battle.</summary>
public sealed class BattleBackgroundView : Component
{
    protected override void OnEnabled() =>
        this.Get<Graphic>()!.Material = this.GetAbove<BattleDataContainer>()!.BattleData?.BackgroundMaterial;
}

public sealed class BattleChallengeYouTextView : BasicText
{
    protected override void OnEnabled() =>
        SetText(new LocalizedString("Battle/Intro").Replace("#NAME", this.GetAbove<BattleDataContainer>()!.BattleData.NpcData.Name?.ToString()));
}

/// <summary>Tells the views below who the opponent is, and how the opponent looks.</summary>
public sealed class BattleEnemyImageView : Component
{
    protected override void OnEnabled() => this.GetAbove<BattleDataContainer>()!.BattleDataProp
        .Where(static battle => battle != null)
        .Subscribe(battle => Show(battle.NpcData))
        .AddToEnabled(this);

    private void Show(NPCData npc)
    {
        this.Get<CharacterSkinDataContainer>()!.SetValue(npc.GetSkin());
        this.Get<NPCReactiveDataContainer>()?.SetValue(npc);
    }
}
