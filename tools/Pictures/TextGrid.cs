using System.Globalization;

namespace Tools.Pictures;

/// <summary>
/// Reads a picture that is drawn in letters. "sheet W H" gives its size; then each sprite has a line
/// "sprite NAME X Y W H" and H rows of W letters. "centred" behind the size makes its sprites turn and hang
/// around their middle; the others stand on the middle of their lower edge.
/// </summary>
public static class TextGrid
{
    private static readonly Color GroundShadow = new(DB16ColorPalette.VeryDarkViolet, 72);

    public static Sheet Read(string path)
    {
        var lines = File.ReadAllLines(path);
        var at = 0;
        try
        {
            var header = NextWords(lines, ref at);
            if (header is not ["sheet", _, _, ..])
                throw new FormatException("a text grid starts with \"sheet WIDTH HEIGHT\"");

            var (width, height, isCentred) = (int.Parse(header[1], CultureInfo.InvariantCulture), int.Parse(header[2], CultureInfo.InvariantCulture), header is [.., "centred"]);
            var pixels = new Color[width * height];
            var parts = new List<SheetPart>();
            while (NextWords(lines, ref at) is { Length: > 0 } words)
            {
                var part = ReadPart(words, isCentred);
                if (!new Rectangle(0, 0, width, height).Contains(part.Area))
                    throw new FormatException($"\"{part.Name}\" does not fit into the sheet");

                if (at + part.Area.Height > lines.Length)
                    throw new FormatException($"the text ends within \"{part.Name}\"");

                for (var y = 0; y < part.Area.Height; y++)
                    ReadRow(lines[at++], pixels.AsSpan((part.Area.Y + y) * width + part.Area.X, part.Area.Width));
                parts.Add(part);
            }

            return new Sheet(width, height, pixels, parts);
        }
        catch (FormatException fault)
        {
            throw new ContentException($"{path}({at}): {fault.Message}");
        }
    }

    /// <summary>The words of the next line that is neither empty nor a comment; none at the end.</summary>
    private static string[] NextWords(string[] lines, ref int at)
    {
        while (at < lines.Length)
        {
            var line = lines[at++];
            if (line.Length > 0 && line[0] != '#')
                return line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        }

        return [];
    }

    private static SheetPart ReadPart(string[] words, bool isCentred)
    {
        if (words is not ["sprite", var name, _, _, _, _, ..])
            throw new FormatException("expected \"sprite NAME X Y WIDTH HEIGHT\"");

        var area = new Rectangle(int.Parse(words[2], CultureInfo.InvariantCulture), int.Parse(words[3], CultureInfo.InvariantCulture), int.Parse(words[4], CultureInfo.InvariantCulture), int.Parse(words[5], CultureInfo.InvariantCulture));
        var options = string.Join(' ', words[6..]);
        if (isCentred && !words.Contains("pivot"))
            options += $" pivot {area.Width / 2} {area.Height / 2}";
        return new SheetPart(name, area, options.Trim());
    }

    private static void ReadRow(string row, Span<Color> pixels)
    {
        if (row.Length != pixels.Length)
            throw new FormatException($"the row has {row.Length} letters instead of {pixels.Length}");

        for (var x = 0; x < row.Length; x++)
        {
            pixels[x] = row[x] switch
            {
                '.' => Color.Transparent,
                ',' => GroundShadow,
                '1' => TintKeys.Light,
                '2' => TintKeys.Base,
                '3' => TintKeys.Shade,
                '4' => TintKeys.Line,
                var letter => DB16ColorPalette.Find(letter) ?? throw new FormatException($"there is no colour '{letter}'"),
            };
        }
    }
}
