namespace Engine2D;

/// <summary>A map tile: one sprite, or an animation of several.</summary>
public sealed class Tile
{
    private readonly TileFrame[] _frames;
    private readonly double _length;

    public Tile(Sprite sprite) : this([new TileFrame(sprite, 1)]) { }

    /// <summary>All frames must come from one texture.</summary>
    public Tile(IEnumerable<TileFrame> frames)
    {
        _frames = [.. frames];
        _length = _frames.Sum(frame => frame.Seconds);
        if (_frames.Length == 0 || _length <= 0 || _frames.Any(frame => frame.Sprite.Texture != _frames[0].Sprite.Texture))
            throw new ArgumentException("A tile needs frames that last some time and come from one texture.");
    }

    public bool IsAnimated => _frames.Length > 1;

    /// <summary>The sprite to show at a time in seconds, so that all equal tiles animate in sync.</summary>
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

/// <summary>How a tile is flipped in its cell. The diagonal flip, across the line from upper left to lower right, is applied first.</summary>
[Flags]
public enum TileFlips
{
    None = 0,
    X = 1,
    Y = 2,
    Diagonal = 4,
}
