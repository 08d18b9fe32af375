using Popups;
using Tools;
using UITools;

/// <summary>Leaves the battle before the first question, which is no defeat.</summary>
public sealed class LeaveBattleButton : BasicButton
{
    public override void ClickAction() => this.GetAbove<BattleDataContainer>()!.FinishBattle();
}

/// <summary>Gives up the battle once the player has confirmed it.</summary>
public sealed class FleeBattleButton : BasicButton
{
    [Authored] private PopupBlueprint _popup = null!;
    [Authored] private GameText _question = new();
    [Authored] private GameText _fightOn = new();
    [Authored] private GameText _giveUp = new();

    /// <summary>Fighting on is what the confirm key takes, so that two slips don't cost a battle either.</summary>
    public override void ClickAction() => PopupManager.Instance.Create(_popup)
        .SetDescription(_question)
        .SetConfirmationButtonText(_fightOn)
        .SetCancelButtonText(_giveUp)
        .SetCancelAction(this.GetAbove<TestDataContainer>()!.FinishTest)
        .Show()
        .StopTimeWhileOpen();
}

public sealed class StartBattleTestButton : BasicButton
{
    public override void ClickAction() => this.GetAbove<BattleDataContainer>()!.StartTest();
}

public sealed class BattleRetryButton : BasicButton
{
    public override void ClickAction() => this.GetAbove<BattleDataContainer>()!.RetryCurrrentBattle();
}
