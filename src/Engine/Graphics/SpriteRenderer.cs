namespace Engine2D;

/// <summary>How a sprite fills a size that is not its own.</summary>
public enum SpriteFill
{
    /// <summary>The sprite keeps its own size.</summary>
    None,

    /// <summary>Its fixed margins keep their size and the rest stretches.</summary>
    Stretched,

    /// <summary>Like stretched, but the rest repeats.</summary>
    Tiled,
}

/// <summary>Draws a sprite in the world, with its pivot at the object's position.</summary>
public sealed class SpriteRenderer : MeshRenderer
{
    [Authored] private Sprite? _sprite;
    [Authored] private bool _flipX;
    [Authored] private bool _flipY;
    [Authored] private SpriteFill _fill;
    [Authored] private Vector2 _size = Vector2.One;

    public Sprite? Sprite
    {
        get => _sprite;
        set => Change(ref _sprite, value);
    }

    public bool FlipX
    {
        get => _flipX;
        set => Change(ref _flipX, value);
    }

    public bool FlipY
    {
        get => _flipY;
        set => Change(ref _flipY, value);
    }

    public SpriteFill Fill
    {
        get => _fill;
        set => Change(ref _fill, value);
    }

    /// <summary>The size in units. Setting it only has an effect on a stretched or tiled sprite.</summary>
    public Vector2 Size
    {
        get => _fill == SpriteFill.None && _sprite != null ? _sprite.Size / _sprite.PixelsPerUnit : _size;
        set => Change(ref _size, value);
    }

    protected override void BuildMesh(Mesh mesh)
    {
        if (_sprite == null)
            return;

        var pixel = 1 / _sprite.PixelsPerUnit;
        var pivot = new Vector2(_flipX ? 1 - _sprite.Pivot.X : _sprite.Pivot.X, _flipY ? 1 - _sprite.Pivot.Y : _sprite.Pivot.Y);
        // The pivot lies between pixels, never on one, or a sprite with an odd width would be cut unevenly.
        var corner = pivot * Size / pixel;
        var area = new Area(new Vector2(-View.Round(corner.X), -View.Round(corner.Y)) * pixel, Size);
        new SpriteMesh(mesh, _sprite, area, Color.White, _fill == SpriteFill.Tiled, pixel).Add(area);
        if (_flipX || _flipY)
            Mirror(mesh, area);
    }

    private void Mirror(Mesh mesh, Area area)
    {
        foreach (ref var vertex in mesh.Vertices)
        {
            if (_flipX)
                vertex.Position.X = area.Left + area.Right - vertex.Position.X;
            if (_flipY)
                vertex.Position.Y = area.Bottom + area.Top - vertex.Position.Y;
        }
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;

        field = value;
        SetDirty();
    }
}
