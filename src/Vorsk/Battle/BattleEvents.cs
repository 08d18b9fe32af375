using Tools;

/// <summary>Tells the whole game how battles end.</summary>
public sealed class BattleEvents : LazySingleton<BattleEvents>
{
    private readonly Subject<bool> _onBattleFinished = new();
    private readonly ReactiveValue<BattleFinishedData?> _lastBattle = new();

    /// <summary>Whether the player has won; <see cref="LastBattle"/> tells which battle it was.</summary>
    public Observable<bool> OnBattleFinished => _onBattleFinished;

    /// <summary>Does not change when the same battle ends in the same way again.</summary>
    public ReadOnlyReactiveValue<BattleFinishedData?> LastBattle => _lastBattle;

    public void BattleFinished(bool won, BattleData battle)
    {
        _lastBattle.Value = new BattleFinishedData(battle, won);
        _onBattleFinished.OnNext(won);
    }
}

public sealed record BattleFinishedData(BattleData Battle, bool HasWon);
