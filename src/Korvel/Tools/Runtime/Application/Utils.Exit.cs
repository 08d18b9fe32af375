namespace Tools;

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
