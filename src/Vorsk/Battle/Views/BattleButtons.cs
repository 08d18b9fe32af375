/*
 * The battle's buttons look up a container above them when clicked and pass the action on to it.
 * Leaving ends the battle itself through BattleDataContainer, whereas fleeing ends only the
 * running test through TestDataContainer, and only after a confirmation.
 */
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

    /// <summary>
    /// The click itself only opens the popup; FinishTest is handed over as the confirm action.
    /// Giving up with questions still open scores 0, as BattleTest requires all of them to be
    /// answered.
    /// </summary>
    public override void ClickAction() => PopupManager.Instance.Create(_popup)
        .SetDescription(_question)
        .SetConfirmationButtonText(_giveUp)
        .SetCancelButtonText(_fightOn)
        .SetConfirmAction(this.GetAbove<TestDataContainer>()!.FinishTest)
        .SetIsRisky()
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
