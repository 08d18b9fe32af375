using CharacterSkins;
using Localization;
using RPG2D;
using TextTools;

// Views of the battle's opponent and background.

/// <summary>Gives its <see cref="Graphic"/> the battle's background material.</summary>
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

/// <summary>Puts the opponent and the opponent's skin into the containers on its object.</summary>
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
