using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>A picture. Its size and pixels can be read without a graphics device; the device's copy is made when it is first drawn.</summary>
public sealed class Texture
{
    public Texture(int width, int height, Color[] pixels) => (Width, Height, Pixels) = (width, height, pixels);

    public int Width { get; }

    public int Height { get; }

    /// <summary>Rows from the top, colours not multiplied by their alpha.</summary>
    public Color[] Pixels { get; }

    internal Texture2D? DeviceTexture { get; set; }
}
