namespace Engine2D;

public enum FillDirection
{
    Right,
    Left,
    Up,
    Down,
}

/// <summary>
/// Shows a sprite across its rectangle. A sprite with fixed margins becomes a frame: its corners keep their size
/// of two canvas units for each pixel of art, and only what lies between them grows.
/// </summary>
public sealed class Image : Graphic
{
    /// <summary>Canvas units for each pixel of interface art.</summary>
    public const float DotSize = 2;

    [Authored] private Sprite? _sprite;
    [Authored] private bool _keepsAspect;
    [Authored] private bool _isTiled;
    [Authored] private bool _covers;
    [Authored] private float _fillAmount = 1;
    [Authored] private FillDirection _fillDirection;

    /// <summary>Null draws a plain rectangle in the image's colour.</summary>
    public Sprite? Sprite
    {
        get => _sprite;
        set => Change(ref _sprite, value);
    }

    /// <summary>The part that is shown, from 0 to 1, growing in <see cref="FillDirection"/>.</summary>
    public float FillAmount
    {
        get => _fillAmount;
        set => Change(ref _fillAmount, Math.Clamp(value, 0, 1));
    }

    public FillDirection FillDirection
    {
        get => _fillDirection;
        set => Change(ref _fillDirection, value);
    }

    /// <summary>Keeps the sprite's proportions, in the middle of the rectangle.</summary>
    public bool KeepsAspect
    {
        get => _keepsAspect;
        set => Change(ref _keepsAspect, value);
    }

    /// <summary>Enlarges the sprite by a whole number until it covers the rectangle, from the middle of both; for backdrops.</summary>
    public bool Covers
    {
        get => _covers;
        set => Change(ref _covers, value);
    }

    /// <summary>Repeats the sprite, or the parts of a frame between its corners, instead of stretching it.</summary>
    public bool IsTiled
    {
        get => _isTiled;
        set => Change(ref _isTiled, value);
    }

    protected override void BuildMesh(Mesh mesh)
    {
        var area = SpriteMesh.OnWholePixels(Rect.Area, Canvas?.Scale ?? 1);
        if (_sprite != null && _keepsAspect)
            area = Fitted(area, _sprite.Size);

        var shown = Filled(area);
        if (_sprite != null && _covers)
            area = Covering(area, _sprite.Size, Canvas?.Scale ?? 1);
        if (_sprite == null)
            mesh.AddQuad(shown, Vector2.Zero, Vector2.One, Color);
        else
            new SpriteMesh(mesh, _sprite, shown, Color, _isTiled).Add(area);
    }

    private static Area Fitted(Area area, Vector2 spriteSize)
    {
        var size = spriteSize * Math.Min(area.Width / spriteSize.X, area.Height / spriteSize.Y);
        return new Area(area.Center - size / 2, size);
    }

    private static Area Covering(Area area, Vector2 spriteSize, float scale)
    {
        var dot = MathF.Ceiling(Math.Max(area.Width / spriteSize.X, area.Height / spriteSize.Y) * scale - 0.01f) / scale;
        var size = spriteSize * dot;
        var beyond = (size - area.Size) / 2 * scale;
        return new Area(area.Min - new Vector2(MathF.Floor(beyond.X), MathF.Floor(beyond.Y)) / scale, size);
    }

    private Area Filled(Area area)
    {
        var size = area.Size;
        return _fillDirection switch
        {
            FillDirection.Right => new Area(area.Min, new Vector2(size.X * _fillAmount, size.Y)),
            FillDirection.Left => Area.Between(new Vector2(area.Right - size.X * _fillAmount, area.Bottom), area.Max),
            FillDirection.Up => new Area(area.Min, new Vector2(size.X, size.Y * _fillAmount)),
            _ => Area.Between(new Vector2(area.Left, area.Top - size.Y * _fillAmount), area.Max),
        };
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;

        field = value;
        SetDirty();
    }
}
