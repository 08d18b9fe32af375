using UITools;

/// <summary>Shows the flee button until the test is over.</summary>
public sealed class FleeBattleButtonView : WidgetWithContent
{
    protected override void OnStarted() => this.GetAbove<BattleDataContainer>()!.BattleStateProp
        .Subscribe(state => Show(state is BattleState.Introduction or BattleState.Test))
        .AddTo(this);
}
