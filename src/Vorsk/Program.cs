// Another scene than the title can be named, to look at it alone.
GameWindow.Run("ことのは旅", "Scenes/" + args.FirstOrDefault("Title"));
