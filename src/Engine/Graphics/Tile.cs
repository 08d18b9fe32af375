namespace Engine2D;

/// <summary>What cells of a map show: one sprite, or several in turn.</summary>
public sealed class Tile
{
    private readonly TileFrame[] _frames;
    private readonly double _length;

    public Tile(Sprite sprite) : this([new TileFrame(sprite, 1)]) { }

    /// <summary>The sprites in turn must come from one texture.</summary>
    public Tile(IEnumerable<TileFrame> frames)
    {
        _frames = [.. frames];
        _length = _frames.Sum(frame => frame.Seconds);
        if (_frames.Length == 0 || _length <= 0 || _frames.Any(frame => frame.Sprite.Texture != _frames[0].Sprite.Texture))
            throw new ArgumentException("A tile needs frames that last some time and come from one texture.");
    }

    public bool IsAnimated => _frames.Length > 1;

    /// <summary>The sprite to show at a time in seconds; all equal tiles of a map move together.</summary>
    public Sprite At(double time)
    {
        var rest = time % _length;
        foreach (var frame in _frames)
        {
            rest -= frame.Seconds;
            if (rest < 0)
                return frame.Sprite;
        }

        return _frames[^1].Sprite;
    }
}

/// <summary>One sprite of an animated tile and how long it stays.</summary>
public readonly record struct TileFrame(Sprite Sprite, float Seconds);

/// <summary>How a tile lies in its cell. The diagonal swap, which mirrors along the line from upper left to lower right, comes first.</summary>
[Flags]
public enum TileFlips
{
    None = 0,
    X = 1,
    Y = 2,
    Diagonal = 4,
}
