namespace Engine2D;

/// <summary>
/// Shows a map's cells, each one unit wide. Cells are drawn in blocks that are made once; blocks outside the view cost nothing.
/// </summary>
public sealed class TileLayerRenderer : Renderer
{
    private readonly Dictionary<Point, TileBlock> _blocks = [];

    /// <summary>Puts a tile into the cell whose lower left corner is the local point (column, row); null clears it.</summary>
    public void Place(int column, int row, Tile? tile, TileFlips flips = TileFlips.None)
    {
        var place = new Point(column >> TileBlock.SizeBits, row >> TileBlock.SizeBits);
        if (!_blocks.TryGetValue(place, out var block))
            _blocks[place] = block = new TileBlock(place);

        block.Place(column, row, tile, flips);
        SetDirty();
    }

    /// <summary>The sprite of the tile at a point of the world, and where that point lies in it, from 0 to 1.</summary>
    public Sprite? FindSprite(Vector2 point, out Vector2 inside)
    {
        var local = point - Transform.Position;
        var cell = Vector2.Floor(local).ToPoint();
        inside = local - cell.ToVector2();
        return _blocks.GetValueOrDefault(new Point(cell.X >> TileBlock.SizeBits, cell.Y >> TileBlock.SizeBits))?.GetTile(cell.X, cell.Y)?.At(0);
    }

    internal override Area Build()
    {
        var area = default(Area);
        foreach (var block in _blocks.Values)
        {
            var covered = block.Build();
            if (covered.Size == Vector2.Zero)
                continue;

            area = area.Size == Vector2.Zero ? covered : Area.Between(Vector2.Min(area.Min, covered.Min), Vector2.Max(area.Max, covered.Max));
        }

        return area;
    }

    internal override void Draw(Batch batch, in View view)
    {
        var seen = view.Area;
        var matrix = Transform.Matrix;
        var placed = view.Place(matrix);
        foreach (var block in _blocks.Values)
            if (Cover(block.Area, matrix).Overlaps(seen))
                batch.Draw(block.GetMesh(), placed, Color, Material);
    }
}
