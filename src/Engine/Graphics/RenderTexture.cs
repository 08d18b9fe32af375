using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>A picture that a camera draws anew every frame; images can show it like any other.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height, [])
{
    private RenderTarget2D? _target;

    /// <summary>True to blend its pixels at any size at which it is shown, instead of keeping them square.</summary>
    public bool IsSmooth { get; init; }

    /// <summary>Gives the device's memory back at once; drawing into the picture again takes it anew.</summary>
    public void Release() => _target?.Dispose();

    internal RenderTarget2D TargetOn(GraphicsDevice device)
    {
        if (_target is { IsDisposed: false })
            return _target;

        _target = new RenderTarget2D(device, Width, Height, mipMap: IsSmooth, SurfaceFormat.Color, DepthFormat.None);
        Spot = new TextureSpot(_target, Point.Zero, Vector2.Zero, Vector2.One, TextureSpot.Own);
        return _target;
    }
}
