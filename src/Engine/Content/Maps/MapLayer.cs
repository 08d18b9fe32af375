using System.Globalization;

namespace Engine2D;

/// <summary>One layer of a map: either cells, row by row from the top, or objects.</summary>
internal sealed class MapLayer
{
    public MapLayer(MapElement element, TileMap map)
    {
        Name = element.Text("name");
        Offset = new Vector2(element.Number("offsetx"), element.Number("offsety"));
        IsInDrawingOrder = element.Name == "layer" || element.Text("draworder") == "index";
        if (element.Name == "layer")
            Cells = ReadCells(element["data"] ?? throw element.Error("This layer has no cells."), map);
        else
            Objects = [.. element.Children.Where(child => child.Name == "object").Select(child => new MapObject(child, map, Name, Offset))];
    }

    public string Name { get; }

    /// <summary>The layer's offset in pixels, y downwards.</summary>
    public Vector2 Offset { get; }

    /// <summary>True if objects are drawn in file order rather than sorted by position.</summary>
    public bool IsInDrawingOrder { get; }

    /// <summary>The tile numbers, including their flip flags; 0 for an empty cell.</summary>
    public uint[] Cells { get; } = [];

    public MapObject[] Objects { get; } = [];

    private static uint[] ReadCells(MapElement data, TileMap map)
    {
        if (data.Text("encoding") != "csv" || data["chunk"] != null)
            throw data.Error("The cells can't be read. In the editor, choose a map of fixed size and the tile layer format CSV.");

        var cells = new uint[map.Width * map.Height];
        var text = data.Content.AsSpan();
        var (count, line) = (0, data.Line);
        foreach (var range in text.Split(','))
        {
            var cell = text[range];
            line += cell.TrimEnd().Count('\n');
            if (count == cells.Length || !uint.TryParse(cell.Trim(), CultureInfo.InvariantCulture, out cells[count]))
                throw ContentException.At(data.File, line, count == cells.Length ? "There are more cells than the map has." : $"\"{cell.Trim()}\" is no tile.");

            count++;
        }

        return count == cells.Length ? cells : throw data.Error($"There are {count} cells; the map has {cells.Length}.");
    }
}
