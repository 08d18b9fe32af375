using System.Globalization;

// Two games would overwrite each other's progress.
using var dataFolderLock = DataFolderLock.Take();
if (dataFolderLock == null)
{
    var isFrench = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "fr";
    GameWindow.RefuseToStart(isFrench ? "Le jeu est déjà lancé dans une autre fenêtre." : "The game is already running in another window.");
    return;
}

// The game fills the display from its first picture on, unless the player chose a window.
if (args.Length == 0)
    Screen.IsFullScreen = Settings.GetInt("windowedMode") == 0;

DesktopNotifications.Start();

// Another scene than the first can be named, to look at it alone.
GameWindow.Run("ことのは旅", "Scenes/" + args.FirstOrDefault("Start"));
