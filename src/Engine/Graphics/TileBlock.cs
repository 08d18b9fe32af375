/*
 * Holds 16 by 16 cells and turns the filled ones into quads of one mesh. Place only stores a tile
 * and marks the block dirty; Build then remakes the mesh and notes the first vertex of each
 * animated tile's quad. GetMesh relies on those notes to rewrite texture coordinates in place, so
 * Build must run after a change and before GetMesh.
 */
namespace Engine2D;

/// <summary>A square of neighbouring cells that are drawn as one mesh.</summary>
internal sealed class TileBlock(Point place)
{
    public const int SizeBits = 4;
    private const int Size = 1 << SizeBits;

    private readonly Cell[] _cells = new Cell[Size * Size];
    private readonly List<Moving> _moving = [];
    private readonly Mesh _mesh = new();
    private bool _isDirty = true;

    public Area Area { get; private set; }

    public void Place(int column, int row, Tile? tile, TileFlips flips)
    {
        // The mask keeps the low four bits, which also works below zero: column -1 gives 15, and
        // in the block at -1 that cell lies at -16 + 15 = -1.
        _cells[(row & Size - 1) * Size + (column & Size - 1)] = new Cell(tile, flips);
        _isDirty = true;
    }

    public Tile? GetTile(int column, int row) => _cells[(row & Size - 1) * Size + (column & Size - 1)].Tile;

    /// <summary>Rebuilds the mesh if a cell changed, and returns its bounds.</summary>
    public Area Build()
    {
        if (!_isDirty)
            return Area;

        _isDirty = false;
        // Both are cleared together because the entries of _moving are vertex numbers in this
        // mesh.
        _mesh.Clear();
        _moving.Clear();
        for (var i = 0; i < _cells.Length; i++)
            if (_cells[i] is { Tile: { } tile } cell)
                Add(tile, cell.Flips, new Vector2(place.X * Size + i % Size, place.Y * Size + i / Size));

        return Area = _mesh.Area;
    }

    /// <summary>The mesh with all animated tiles at their current frame.</summary>
    public Mesh GetMesh()
    {
        foreach (var (tile, flips, corner) in _moving)
            Show(tile.At(Time.Now), flips, corner);
        return _mesh;
    }

    private void Add(Tile tile, TileFlips flips, Vector2 corner)
    {
        var sprite = tile.At(Time.Now);
        var first = _mesh.VertexCount;
        _mesh.Use(sprite.Texture);
        _mesh.AddQuad(new Area(corner, sprite.Size / sprite.PixelsPerUnit), Vector2.Zero, Vector2.Zero, Color.White);
        Show(sprite, flips, first);
        if (tile.IsAnimated)
            _moving.Add(new Moving(tile, flips, first));
    }

    private void Show(Sprite sprite, TileFlips flips, int firstVertex)
    {
        var vertices = _mesh.Vertices.Slice(firstVertex, 4);
        for (var i = 0; i < 4; i++)
        {
            var (right, down) = ((i & 1) != 0, (i & 2) != 0);
            right ^= (flips & TileFlips.X) != 0;
            down ^= (flips & TileFlips.Y) != 0;
            // The swap comes last because this goes from the cell's corner back to the sprite's,
            // undoing the flips in reverse. With X and Diagonal, the upper left vertex becomes
            // (right, not down), then swaps to the sprite's lower left.
            if ((flips & TileFlips.Diagonal) != 0)
                (right, down) = (down, right);
            vertices[i].Uv = sprite.UvAt(right ? 1 : 0, down ? 1 : 0);
        }
    }

    private readonly record struct Cell(Tile? Tile, TileFlips Flips);

    private readonly record struct Moving(Tile Tile, TileFlips Flips, int FirstVertex);
}
