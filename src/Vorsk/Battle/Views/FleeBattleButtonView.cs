using UITools;

// What comes and goes with the states of a battle.

/// <summary>The player can give up until the test is over.</summary>
public sealed class FleeBattleButtonView : WidgetWithContent
{
    protected override void OnStarted() => this.GetAbove<BattleDataContainer>()!.BattleStateProp
        .Subscribe(state => Show(state is BattleState.Introduction or BattleState.Test))
        .AddTo(this);
}
