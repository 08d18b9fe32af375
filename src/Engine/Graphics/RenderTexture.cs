using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>A texture that a camera renders into every frame; images can show it like any other.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height, [])
{
    private RenderTarget2D? _target;

    /// <summary>True for linear filtering, false for nearest-neighbour.</summary>
    public bool IsSmooth { get; init; }

    /// <summary>Frees the device memory immediately; it is allocated again on the next render.</summary>
    public void Release()
    {
        if (_target is { IsDisposed: false })
            HiddenDevice.Dispose(_target);
        _target = null;
    }

    internal RenderTarget2D TargetOn(GraphicsDevice device)
    {
        if (_target is { IsDisposed: false })
            return _target;

        _target = new RenderTarget2D(device, Width, Height, mipMap: IsSmooth, SurfaceFormat.Color, DepthFormat.None);
        Spot = new TextureSpot(_target, Point.Zero, Vector2.Zero, Vector2.One, TextureSpot.Own);
        return _target;
    }
}
