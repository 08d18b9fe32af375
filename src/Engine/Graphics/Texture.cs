namespace Engine2D;

/// <summary>A picture. Its size and pixels can be read without a graphics device; the device's copy is made when it is first drawn.</summary>
public class Texture
{
    private readonly Func<Color[]>? _read;
    private Color[]? _pixels;

    public Texture(int width, int height) : this(width, height, new Color[width * height]) { }

    public Texture(int width, int height, Color[] pixels) => (Width, Height, _pixels) = (width, height, pixels);

    /// <summary>A picture whose pixels are read when somebody needs them first, on any thread.</summary>
    internal Texture(int width, int height, Func<Color[]> read) => (Width, Height, _read) = (width, height, read);

    public int Width { get; }

    public int Height { get; }

    /// <summary>Rows from the top, colours not multiplied by their alpha. After changing them, call <see cref="Changed"/>.</summary>
    public Color[] Pixels => _pixels ?? LazyInitializer.EnsureInitialized(ref _pixels, _read!);

    /// <summary>Where the device keeps its copy.</summary>
    internal TextureSpot Spot { get; set; }

    /// <summary>The part whose pixels changed since the device last saw them.</summary>
    internal Rectangle Stale { get; set; }

    /// <summary>Shows changed pixels from the next drawing on.</summary>
    public void Changed(Rectangle area) => Stale = Stale.IsEmpty ? area : Rectangle.Union(Stale, area);
}
