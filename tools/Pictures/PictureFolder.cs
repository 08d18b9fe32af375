namespace Tools.Pictures;

/// <summary>The folder of all sprites, where each picture and its list lie beside the text that they are made from.</summary>
public static class PictureFolder
{
    /// <summary>Regenerates the pictures that are missing or differ from their text, and returns their paths.</summary>
    public static IReadOnlyList<string> Update(string folder)
    {
        var outdated = FindOutdated(folder);
        foreach (var (path, sheet) in outdated)
        {
            Png.Write(path + ".png", sheet.Width, sheet.Height, sheet.Pixels);
            File.WriteAllText(path + ".sprites", sheet.PartList);
        }

        return [.. outdated.Select(picture => Path.GetRelativePath(folder, picture.Path))];
    }

    /// <summary>The pictures that differ from their text, by path without extension.</summary>
    public static IReadOnlyList<(string Path, Sheet Sheet)> FindOutdated(string folder)
    {
        var people = Path.Combine(folder, "cast", "looks.txt");
        var grids = Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories).Where(path => path != people);
        var drawn = grids.Select(path => (Path: Path.ChangeExtension(path, null), Sheet: TextGrid.Read(path)));
        var dressed = Looks.Read(people, Path.Combine(folder, "characters"))
            .Select(person => (Path: Path.Combine(folder, "cast", person.Name), person.Sheet));
        return
        [
            .. drawn
                .Concat(dressed)
                .Where(picture => !IsCurrent(picture.Path, picture.Sheet))
                .OrderBy(picture => picture.Path, StringComparer.Ordinal),
        ];
    }

    private static bool IsCurrent(string path, Sheet sheet) =>
        File.Exists(path + ".png")
        && File.Exists(path + ".sprites")
        && File.ReadAllText(path + ".sprites") == sheet.PartList
        && Png.Read(path + ".png").AsSpan().SequenceEqual(sheet.Pixels);
}
