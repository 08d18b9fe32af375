namespace Tools;

/// <summary>Application-wide events.</summary>
public sealed class MainEvents : LazySingleton<MainEvents>
{
    private readonly Subject<Unit> _exitGame = new();

    /// <summary>Emits when the player wants to quit. A subscriber finishes its work and then quits the game.</summary>
    public Observable<Unit> ExitGame => _exitGame;

    public void NotifyExitGame() => _exitGame.OnNext(Unit.Default);
}
