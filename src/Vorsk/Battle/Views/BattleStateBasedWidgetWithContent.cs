using UITools;

/// <summary>Shows its content in some states of the battle.</summary>
public sealed class BattleStateBasedWidgetWithContent : WidgetWithContent
{
    [Authored] private BattleState[] _statesVisible = [];

    protected override void OnCreated()
    {
        Show(false);
        this.GetAbove<BattleDataContainer>()!.BattleStateProp.Subscribe(state => Show(_statesVisible.Contains(state))).AddTo(this);
    }
}
