namespace Tools;

/// <summary>Application-wide events.</summary>
public sealed class MainEvents : LazySingleton<MainEvents>
{
    private readonly Subject<Unit> _exitGame = new();

    /// <summary>Emits when the player wants to quit. A subscriber finishes its work and then quits the game.</summary>
    public Observable<Unit> ExitGame => _exitGame;

    public void NotifyExitGame() => _exitGame.OnNext(Unit.Default);
}

public static partial class Utils
{
    /// <summary>
    /// Quits at once or, with <paramref name="onlyNotify"/>, emits <see cref="MainEvents.ExitGame"/> so that subscribers can
    /// finish their work first.
    /// </summary>
    public static void ExitGame(bool onlyNotify)
    {
        if (onlyNotify)
            NotifyExitGame();
        else
            App.Quit();
    }

    public static void NotifyExitGame() => MainEvents.Instance.NotifyExitGame();
}

/// <summary>Quits as soon as <see cref="MainEvents.ExitGame"/> emits. A scene should have only one component that handles this event.</summary>
public sealed class ExitGameAfterEvent : Component
{
    protected override void OnStarted() =>
        MainEvents.Instance.ExitGame.Subscribe(_ => Utils.ExitGame(onlyNotify: false)).AddTo(this);
}
