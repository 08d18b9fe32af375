namespace Tools.Pictures;

/// <summary>
/// Dresses people. "looks.txt" names each person and, indented below, their layers from the skin outwards:
/// what it is, the sheet in "characters", and the palette letter of its colour.
/// </summary>
public static class Looks
{
    private const int FrameWidth = 16;
    private const int FrameHeight = 24;

    /// <summary>Hats that leave no room for hair.</summary>
    private static readonly string[] ClosedHats = ["hat_castle_helmet", "hat_ninja_hood", "hat_rain_hood"];

    private static readonly string[] Directions = ["down", "right", "up", "left"];

    /// <summary>Every person of the file with their composed sheet; figures that are drawn whole are left out.</summary>
    public static IEnumerable<(string Name, Sheet Sheet)> Read(string path, string layerFolder)
    {
        var layers = new Dictionary<string, Sheet>();
        foreach (var (name, look) in ReadPeople(path))
        {
            var worn = look
                .Where(layer => layer.Kind != "hair" || !look.Any(other => ClosedHats.Contains(other.Element)))
                .Select(layer => (Sheet: Layer(layer.Element), Color: layer.Color))
                .ToList();
            yield return (name, Dress(worn));
        }

        Sheet Layer(string element)
        {
            if (!layers.TryGetValue(element, out var sheet))
                layers[element] = sheet = TextGrid.Read(Path.Combine(layerFolder, element + ".txt"));
            return sheet;
        }
    }

    private static List<(string Name, List<(string Kind, string Element, Color Color)> Look)> ReadPeople(string path)
    {
        var people = new List<(string Name, List<(string Kind, string Element, Color Color)> Look)>();
        var number = 0;
        foreach (var line in File.ReadLines(path))
        {
            number++;
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words is [] or ["#", ..] or [_, "-"] or ["whole", _])
                continue;

            if (words is [var name] && line[0] != ' ')
                people.Add((name, []));
            else if (people.Count > 0 && words is [var kind, var element, [var letter]] && DB16ColorPalette.Find(letter) is { } color)
                people[^1].Look.Add((kind, element, color));
            else
                throw new ContentException($"{path}({number}): expected a name, or \"LAYER ELEMENT LETTER\" below one.");
        }

        return [.. people.Where(person => person.Look.Count > 0)];
    }

    /// <summary>Lays the layers over each other. Frames to the left are mirrored ones to the right unless a layer brings its own.</summary>
    private static Sheet Dress(List<(Sheet Sheet, Color Color)> layers)
    {
        var rows = layers.Max(layer => layer.Sheet.Height) / FrameHeight;
        var width = 3 * FrameWidth;
        var pixels = new Color[width * rows * FrameHeight];
        foreach (var (sheet, color) in layers)
        {
            var layer = TintKeys.Recolor(sheet.Pixels, color);
            for (var i = 0; i < pixels.Length; i++)
            {
                var source = i < layer.Length ? i : Mirrored(i, width);
                if (layer[source].A > 0)
                    pixels[i] = layer[source];
            }
        }

        var parts =
            from row in Enumerable.Range(0, rows)
            from frame in Enumerable.Range(0, 3)
            select new SheetPart(
                $"{Directions[row]}_{frame}",
                new Rectangle(frame * FrameWidth, row * FrameHeight, FrameWidth, FrameHeight));
        return new Sheet(width, rows * FrameHeight, pixels, [.. parts]);
    }

    /// <summary>For a pixel of a left-facing frame, the pixel of the right-facing frame that it mirrors.</summary>
    private static int Mirrored(int pixel, int width)
    {
        var (x, y) = (pixel % width, pixel / width);
        var frame = x / FrameWidth;
        return (y - 2 * FrameHeight) * width + frame * FrameWidth + (FrameWidth - 1 - x % FrameWidth);
    }
}
