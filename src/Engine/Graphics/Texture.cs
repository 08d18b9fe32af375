namespace Engine2D;

/// <summary>An image whose size and pixels can be read without a graphics device. It is uploaded to the device when first drawn.</summary>
public class Texture
{
    private readonly Func<Color[]>? _read;
    private Color[]? _pixels;

    public Texture(int width, int height) : this(width, height, new Color[width * height]) { }

    public Texture(int width, int height, Color[] pixels) => (Width, Height, _pixels) = (width, height, pixels);

    /// <summary>A texture whose pixels are loaded on first access, on any thread.</summary>
    internal Texture(int width, int height, Func<Color[]> read) => (Width, Height, _read) = (width, height, read);

    public int Width { get; }

    public int Height { get; }

    /// <summary>Rows from the top, colours not multiplied by their alpha. After changing them, call <see cref="Changed"/>.</summary>
    public Color[] Pixels => _pixels ?? LazyInitializer.EnsureInitialized(ref _pixels, _read!);

    /// <summary>The location of its copy on the graphics device.</summary>
    internal TextureSpot Spot { get; set; }

    /// <summary>The region that has changed since the last upload.</summary>
    internal Rectangle Stale { get; set; }

    /// <summary>Marks a region to be uploaded before the next draw.</summary>
    public void Changed(Rectangle area) => Stale = Stale.IsEmpty ? area : Rectangle.Union(Stale, area);
}
