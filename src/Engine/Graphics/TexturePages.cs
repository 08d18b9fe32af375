using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>
/// A texture atlas: packs the game's many small textures into a few large device textures, so that a street with sprites from
/// many sheets is still one draw call. When all pages are full, they are cleared and refilled with what is drawn next.
/// </summary>
internal sealed class TexturePages(GraphicsDevice device) : IDisposable
{
    private const int PageSize = 2048;
    private const int MostPages = 4;

    /// <summary>The game begins with one small page, which is faster to create. Once full, it is replaced by large ones.</summary>
    private const int FirstPageSize = 1024;

    /// <summary>Larger textures get a device texture of their own.</summary>
    private const int LargestOnPage = 1024;

    private readonly List<Page> _pages = [];
    private readonly Color[] _scratch = new Color[64 * 1024];
    private int _filling = 1;
    private bool _hasFirstPage = true;

    /// <summary>A white pixel, used to draw plain colour.</summary>
    public TextureSpot White => _pages.Count > 0 ? _pages[0].White : AddPage().White;

    /// <summary>The white pixel on the given texture, if that is an atlas page.</summary>
    public TextureSpot WhiteOn(Texture2D? picture)
    {
        foreach (var page in _pages)
            if (page.Picture == picture)
                return page.White;

        return White;
    }

    /// <summary>Uploads the texture's current pixels if necessary; false if the pages are full and need a <see cref="Restart"/> first.</summary>
    public bool TryPlace(Texture texture, out TextureSpot spot)
    {
        spot = texture.Spot;
        if (spot.Filling == _filling || spot.Filling == TextureSpot.Own)
        {
            if (!texture.Stale.IsEmpty)
                Upload(texture, texture.Stale);
            return true;
        }

        if (texture.Width > LargestOnPage || texture.Height > LargestOnPage)
            spot = new TextureSpot(new Texture2D(device, texture.Width, texture.Height), Point.Zero, Vector2.Zero, Vector2.One, TextureSpot.Own);
        else if (FindRoom(texture.Width, texture.Height) is not { } found)
            return false;
        else
            spot = found;

        texture.Spot = spot;
        Upload(texture, new Rectangle(0, 0, texture.Width, texture.Height));
        return true;
    }

    /// <summary>Clears all pages. Earlier spots become invalid.</summary>
    public void Restart()
    {
        _filling++;
        if (_hasFirstPage)
            Dispose();
        _hasFirstPage = false;
        foreach (var page in _pages)
            page.Clear(_filling);
    }

    public void Dispose()
    {
        foreach (var page in _pages)
            page.Picture.Dispose();
        _pages.Clear();
    }

    private TextureSpot? FindRoom(int width, int height)
    {
        foreach (var page in _pages)
            if (page.TryTake(width, height, _filling) is { } spot)
                return spot;

        return _pages.Count < (_hasFirstPage ? 1 : MostPages) ? AddPage().TryTake(width, height, _filling) : null;
    }

    private Page AddPage()
    {
        var size = _hasFirstPage ? FirstPageSize : PageSize;
        var page = new Page(new Texture2D(device, size, size));
        page.Clear(_filling);
        _pages.Add(page);
        return page;
    }

    /// <summary>Uploads as many rows at a time as fit into the scratch buffer.</summary>
    private void Upload(Texture texture, Rectangle area)
    {
        var rows = _scratch.Length / area.Width;
        for (var top = area.Top; top < area.Bottom; top += rows)
        {
            var band = new Rectangle(area.Left, top, area.Width, Math.Min(rows, area.Bottom - top));
            var count = 0;
            for (var y = band.Top; y < band.Bottom; y++)
                foreach (var color in texture.Pixels.AsSpan(y * texture.Width + band.Left, band.Width))
                    _scratch[count++] = color.A switch { 255 => color, 0 => default, _ => Color.FromNonPremultiplied(color.R, color.G, color.B, color.A) };

            band.Offset(texture.Spot.Corner);
            texture.Spot.Page!.SetData(0, band, _scratch, 0, count);
        }

        texture.Stale = Rectangle.Empty;
    }

    /// <summary>One atlas page, filled from the top in rows of similar height.</summary>
    private sealed class Page(Texture2D picture)
    {
        private static readonly Color[] WhiteDots = [Color.White, Color.White, Color.White, Color.White];

        private readonly List<Row> _rows = [];
        private int _used;

        public Texture2D Picture { get; } = picture;

        public TextureSpot White { get; private set; }

        private int Size => Picture.Width;

        public void Clear(int filling)
        {
            _rows.Clear();
            _used = 0;
            var corner = TryTake(2, 2, filling)!.Value;
            White = corner with { Offset = new Vector2(1f / Size), Scale = Vector2.Zero };
            Picture.SetData(0, new Rectangle(corner.Corner, new Point(2, 2)), WhiteDots, 0, 4);
        }

        public TextureSpot? TryTake(int width, int height, int filling)
        {
            // A much higher row wastes room, so it is taken only when no new one fits.
            var (best, highest) = (-1, _used + height > Size ? Size : height * 4 / 3);
            for (var i = 0; i < _rows.Count; i++)
            {
                var row = _rows[i];
                if (row.Used + width <= Size && height <= row.Height && row.Height <= highest && (best < 0 || row.Height < _rows[best].Height))
                    best = i;
            }

            if (best < 0)
            {
                if (_used + height > Size)
                    return null;

                best = _rows.Count;
                _rows.Add(new Row(_used, height, 0));
                _used += height;
            }

            var taken = _rows[best];
            _rows[best] = taken with { Used = taken.Used + width };
            var corner = new Point(taken.Used, taken.Top);
            return new TextureSpot(
                Picture,
                corner,
                corner.ToVector2() / Size,
                new Vector2((float)width / Size, (float)height / Size),
                filling);
        }

        private readonly record struct Row(int Top, int Height, int Used);
    }
}

/// <summary>The location of a texture on the graphics device: its corner in pixels, and the offset and scale for its texture coordinates.</summary>
internal readonly record struct TextureSpot(Texture2D? Page, Point Corner, Vector2 Offset, Vector2 Scale, int Filling)
{
    /// <summary>The <see cref="Filling"/> of a texture that is not on an atlas page.</summary>
    public const int Own = -1;
}
