using System.Globalization;

// Two running instances would overwrite each other's progress.
using var dataFolderLock = DataFolderLock.Take();
if (dataFolderLock == null)
{
    var isFrench = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "fr";
    GameWindow.RefuseToStart(isFrench ? "Le jeu est déjà lancé dans une autre fenêtre." : "The game is already running in another window.");
    return;
}

// An argument names another start scene, to look at it alone.
GameWindow.Run("ことのは旅", "Scenes/" + (args.Length > 0 ? args[0] : "Start"), () =>
{
    // Start in full screen from the first frame, unless the player chose a window.
    if (args.Length == 0)
        Screen.IsFullScreen = Settings.GetInt("windowedMode") == 0;

    // In the first frame, so that the window doesn't wait for it.
    MainThread.Post(DesktopNotifications.Start);
});
