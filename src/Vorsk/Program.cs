// Another scene than the first can be named, to look at it alone.
GameWindow.Run("ことのは旅", "Scenes/" + args.FirstOrDefault("Start"));
