namespace Engine2D;

/// <summary>How much of each pixel a character covers, from 0 to 255.</summary>
/// <param name="area">Its pixels, from the upper left corner of the character's cell.</param>
internal sealed class GlyphInk(Rectangle area)
{
    public Rectangle Area => area;

    /// <summary>Row by row from the top.</summary>
    public byte[] Coverage { get; } = new byte[area.Width * area.Height];

    /// <summary>Nothing is covered outside the area.</summary>
    public int this[int x, int y] => x >= 0 && x < area.Width && y >= 0 && y < area.Height ? Coverage[y * area.Width + x] : 0;

    public void Cover(float left, float top, float width, float height)
    {
        var (right, bottom) = (Math.Min(left + width, area.Width), Math.Min(top + height, area.Height));
        for (var y = (int)top; y < bottom; y++)
            for (var x = (int)left; x < right; x++)
            {
                var part = (Math.Min(x + 1, right) - Math.Max(x, left)) * (Math.Min(y + 1, bottom) - Math.Max(y, top));
                Coverage[y * area.Width + x] = (byte)Math.Min(255, this[x, y] + MathF.Round(part * 255));
            }
    }
}
