namespace Engine2D;

/// <summary>
/// Builds a nine-slice mesh for a sprite in a rectangle: corners at their own size, sides and centre stretched or tiled, clipped
/// to the shown area. A dot is the size of one sprite pixel.
/// </summary>
internal readonly ref struct SpriteMesh(Mesh mesh, Sprite sprite, Area shown, Color color, bool isTiled, float dot = Image.DotSize)
{
    /// <summary>A segment of one axis: its extent in the rectangle, and the texture pixels it shows.</summary>
    private readonly record struct Stretch(float From, float To, float SourceFrom, float SourceTo)
    {
        public float Length => To - From;
    }

    public void Add(Area area)
    {
        mesh.Use(sprite.Texture);
        var (source, slice) = (sprite.Source, sprite.Slice);
        Span<Stretch> columns = stackalloc Stretch[3];
        Span<Stretch> rows = stackalloc Stretch[3];
        Divide(columns, area.Left, area.Right, source.Left, source.Right, slice.Left, slice.Right);
        // Textures count their rows from the top, rectangles from the bottom.
        Divide(rows, area.Bottom, area.Top, source.Bottom, source.Top, slice.Bottom, slice.Top);
        foreach (var row in rows)
            foreach (var column in columns)
                if (row.Length > 0 && column.Length > 0)
                    AddPart(column, row);
    }

    /// <summary>The rectangle with sizes rounded to whole pixels of the screen.</summary>
    public static Area OnWholePixels(Area area, float scale) => new(
        area.Min,
        new Vector2(MathF.Floor(area.Width * scale + 0.501f), MathF.Floor(area.Height * scale + 0.501f)) / scale);

    private void Divide(Span<Stretch> parts, float from, float to, float sourceFrom, float sourceTo, float first, float last)
    {
        var way = Math.Sign(sourceTo - sourceFrom);
        var room = to - from;
        var fixedLength = (first + last) * dot;
        var size = fixedLength > room ? dot * room / fixedLength : dot;
        var (a, b) = (from + first * size, to - last * size);
        var (sourceA, sourceB) = (sourceFrom + first * way, sourceTo - last * way);
        parts[0] = new Stretch(from, a, sourceFrom, sourceA);
        parts[1] = new Stretch(a, b, sourceA, sourceB);
        parts[2] = new Stretch(b, to, sourceB, sourceTo);
    }

    private void AddPart(Stretch column, Stretch row)
    {
        if (!isTiled)
        {
            AddQuad(column, row);
            return;
        }

        for (var y = row.From; y < row.To; y += TileLength(row))
            for (var x = column.From; x < column.To; x += TileLength(column))
                AddQuad(Tile(column, x), Tile(row, y));
    }

    /// <summary>Where the fixed margins take up the whole sprite, there is nothing between them to repeat.</summary>
    private float TileLength(Stretch part) => part.SourceTo == part.SourceFrom ? part.Length : Math.Abs(part.SourceTo - part.SourceFrom) * dot;

    private Stretch Tile(Stretch part, float from)
    {
        var tile = new Stretch(from, from + TileLength(part), part.SourceFrom, part.SourceTo);
        return tile.To > part.To ? Cut(tile, from, part.To) : tile;
    }

    private void AddQuad(Stretch column, Stretch row)
    {
        column = Cut(column, shown.Left, shown.Right);
        row = Cut(row, shown.Bottom, shown.Top);
        if (column.Length <= 0 || row.Length <= 0)
            return;

        var pixel = new Vector2(1f / sprite.Texture.Width, 1f / sprite.Texture.Height);
        mesh.AddQuad(
            Area.Between(new Vector2(column.From, row.From), new Vector2(column.To, row.To)),
            new Vector2(column.SourceFrom, row.SourceTo) * pixel,
            new Vector2(column.SourceTo, row.SourceFrom) * pixel,
            color);
    }

    private static Stretch Cut(Stretch part, float from, float to)
    {
        var a = Math.Max(part.From, from);
        var b = Math.Min(part.To, to);
        var each = (part.SourceTo - part.SourceFrom) / part.Length;
        return new Stretch(a, b, part.SourceFrom + (a - part.From) * each, part.SourceFrom + (b - part.From) * each);
    }
}
