namespace Tools;

/// <summary>Announcements that reach every part of the game.</summary>
public sealed class MainEvents : LazySingleton<MainEvents>
{
    private readonly Subject<Unit> _exitGame = new();

    /// <summary>The player wants to leave; whoever hears it finishes its work and then quits.</summary>
    public Observable<Unit> ExitGame => _exitGame;

    public void NotifyExitGame() => _exitGame.OnNext(Unit.Default);
}

public static partial class Utils
{
    /// <summary>Quits at once, or only announces it, so that others can finish their work first.</summary>
    public static void ExitGame(bool onlyNotify)
    {
        if (onlyNotify)
            NotifyExitGame();
        else
            App.Quit();
    }

    public static void NotifyExitGame() => MainEvents.Instance.NotifyExitGame();
}

/// <summary>Quits as soon as it is announced. Of those who listen for the announcement, one stands in a scene.</summary>
public sealed class ExitGameAfterEvent : Component
{
    protected override void OnStarted() =>
        MainEvents.Instance.ExitGame.Subscribe(_ => Utils.ExitGame(onlyNotify: false)).AddTo(this);
}
