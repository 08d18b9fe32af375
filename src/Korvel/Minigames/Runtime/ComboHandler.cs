namespace Minigames;

/// <summary>Raises the combo after every few successes, and resets it when a round begins. Subclasses decide what a failure does.</summary>
public abstract class ComboHandler : MinigameComponent
{
    [Authored] protected GameComboVariable _combo = null!;

    private int _currentComboCountBeforeIncrease;

    protected override void OnStateChanged(GameState state)
    {
        if (state != GameState.Init)
            return;

        _combo.Reset();
        _currentComboCountBeforeIncrease = 0;
    }

    protected void CountSuccess(int successesForIncrease)
    {
        if (++_currentComboCountBeforeIncrease < successesForIncrease)
            return;

        _currentComboCountBeforeIncrease = 0;
        _combo.Increment();
    }
}
