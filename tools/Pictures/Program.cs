using Tools.Pictures;

// Makes the pictures of content/Sprites from the texts beside them. Run it after changing a text, and commit both.
var folder = Path.Combine(args.FirstOrDefault("content"), "Sprites");
try
{
    var made = PictureFolder.Update(folder);
    foreach (var picture in made)
        Console.WriteLine(picture);
    Console.WriteLine(made.Count == 0 ? "All pictures are up to date." : $"{made.Count} pictures made.");
    return 0;
}
catch (Exception fault) when (fault is ContentException or IOException)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
