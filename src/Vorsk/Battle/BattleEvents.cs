using Tools;

/// <summary>Global events for finished battles.</summary>
public sealed class BattleEvents : LazySingleton<BattleEvents>
{
    private readonly Subject<bool> _onBattleFinished = new();
    private readonly ReactiveValue<BattleFinishedData?> _lastBattle = new();

    /// <summary>Emits whether the player won; <see cref="LastBattle"/> holds the battle.</summary>
    public Observable<bool> OnBattleFinished => _onBattleFinished;

    /// <summary>Does not notify when the same battle ends with the same result again.</summary>
    public ReadOnlyReactiveValue<BattleFinishedData?> LastBattle => _lastBattle;

    public void BattleFinished(bool won, BattleData battle)
    {
        _lastBattle.Value = new BattleFinishedData(battle, won);
        _onBattleFinished.OnNext(won);
    }
}

public sealed record BattleFinishedData(BattleData Battle, bool HasWon);
