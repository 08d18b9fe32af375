using UITools;

/// <summary>Gives up the battle, which ends the test at once.</summary>
public sealed class FleeBattleButton : BasicButton
{
    public override void ClickAction() => this.GetAbove<TestDataContainer>()!.FinishTest();
}

public sealed class StartBattleTestButton : BasicButton
{
    public override void ClickAction() => this.GetAbove<BattleDataContainer>()!.StartTest();
}

public sealed class BattleRetryButton : BasicButton
{
    public override void ClickAction() => this.GetAbove<BattleDataContainer>()!.RetryCurrrentBattle();
}
