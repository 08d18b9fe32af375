namespace Engine2D;

/// <summary>A named region of a texture.</summary>
public sealed class Sprite
{
    public required string Name { get; init; }
    public required Texture Texture { get; init; }

    /// <summary>The part of the texture, in pixels from its top left.</summary>
    public required Rectangle Source { get; init; }

    /// <summary>The point that is placed at the object's position, from (0, 0) at the bottom left to (1, 1).</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0);

    public float PixelsPerUnit { get; init; } = 16;

    /// <summary>The margins that keep their size when the sprite is stretched as a frame.</summary>
    public Slice Slice { get; init; }

    public Vector2 Size => new(Source.Width, Source.Height);

    /// <summary>A new texture with only this sprite.</summary>
    public Texture CopyTexture()
    {
        var copy = new Texture(Source.Width, Source.Height);
        for (var y = 0; y < Source.Height; y++)
            Array.Copy(Texture.Pixels, (Source.Y + y) * Texture.Width + Source.X, copy.Pixels, y * Source.Width, Source.Width);
        return copy;
    }

    /// <summary>The texture coordinates of a point of the sprite, from (0, 0) at its top left to (1, 1).</summary>
    public Vector2 UvAt(float x, float y) => new(
        (Source.X + Source.Width * x) / Texture.Width,
        (Source.Y + Source.Height * y) / Texture.Height);
}

/// <summary>Fixed margins of a frame, in pixels of the sprite.</summary>
public readonly record struct Slice(int Left, int Top, int Right, int Bottom);
