// The game fills the display from its first picture on, unless the player chose a window.
if (args.Length == 0)
    Screen.IsFullScreen = Settings.GetInt("windowedMode") == 0;

// Another scene than the first can be named, to look at it alone.
GameWindow.Run("ことのは旅", "Scenes/" + args.FirstOrDefault("Start"));
