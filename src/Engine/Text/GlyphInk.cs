namespace Engine2D;

/// <summary>How much of each pixel a character covers, from 0 to 255. All inks share their memory, so each lasts until the next is made.</summary>
internal readonly ref struct GlyphInk
{
    private static byte[] _memory = new byte[4096];

    private readonly Rectangle _area;

    public GlyphInk(Rectangle area)
    {
        var count = area.Width * area.Height;
        if (_memory.Length < count)
            _memory = new byte[count];
        _area = area;
        Coverage = _memory.AsSpan(0, count);
        Coverage.Clear();
    }

    /// <summary>Its pixels, from the upper left corner of the character's cell.</summary>
    public Rectangle Area => _area;

    /// <summary>Row by row from the top.</summary>
    public Span<byte> Coverage { get; }

    /// <summary>Nothing is covered outside the Area.</summary>
    public int this[int x, int y] => x >= 0 && x < _area.Width && y >= 0 && y < _area.Height ? Coverage[y * _area.Width + x] : 0;

    public void Cover(float left, float top, float width, float height)
    {
        var (right, bottom) = (Math.Min(left + width, Area.Width), Math.Min(top + height, Area.Height));
        for (var y = (int)top; y < bottom; y++)
            for (var x = (int)left; x < right; x++)
            {
                var part = (Math.Min(x + 1, right) - Math.Max(x, left)) * (Math.Min(y + 1, bottom) - Math.Max(y, top));
                Coverage[y * Area.Width + x] = (byte)Math.Min(255, this[x, y] + MathF.Round(part * 255));
            }
    }
}
