/*
 * Renders in two stages. First each running camera draws the renderers it can see into a texture,
 * either its own target or a picture kept here under the camera's index. Then the pictures of
 * cameras without a target go to the screen in camera order, and the interface is drawn over them.
 * The passes share one batch, and each ends it before the next pass changes the render target.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>Draws one frame: the cameras' views, then the interface on top.</summary>
internal sealed class Painter(GraphicsDevice device) : IDisposable
{
    private readonly Batch _batch = new(device);
    private readonly List<RenderTexture?> _pictures = [];
    private readonly Mesh _shape = new();
    /// <summary>
    /// One light map serves the lit cameras in turn, because a camera's picture is finished before
    /// the next camera's lights are drawn.
    /// </summary>
    private RenderTexture? _lights;

    /// <summary>Draws a frame of <see cref="Screen.Size"/> to the target, or to the window without one.</summary>
    public void Draw(RenderTarget2D? target)
    {
        var renderers = WorldOrder.Refresh();
        var cameras = Camera.Running;
        for (var i = 0; i < cameras.Count; i++)
            Draw(cameras[i], cameras[i].Target ?? PictureFor(i, cameras[i].View.Size), renderers);

        device.SetRenderTarget(target);
        device.Clear(Color.Black);
        var size = new Point(Screen.Width, Screen.Height);
        _batch.Begin(size);
        // The slot can't be null here, since the loop above called PictureFor with the same index
        // for each camera without a target.
        for (var i = 0; i < cameras.Count; i++)
            if (cameras[i].Target == null)
                Show(cameras[i], _pictures[i]!);
        if (Screen.IsInterfaceSmooth)
        {
            // The batch is restarted because the interface needs smooth edges while the pictures
            // above don't. A world scale of 3, for example, gives an interface scale of 1.5.
            _batch.End();
            _batch.BeginSmooth(size);
        }

        Canvas.DrawAll(_batch);
        _batch.End();
    }

    /// <summary>Draws an unseen quad, so that the device creates its resources before the first frame.</summary>
    public void WarmUp()
    {
        _shape.Clear();
        _shape.AddQuad(new Area(Vector2.Zero, Vector2.One), Vector2.Zero, Vector2.One, Color.Black);
        _batch.Begin(new Point(Screen.Width, Screen.Height));
        _batch.Draw(_shape, Matrix3x2.Identity, Color.White);
        _batch.End();
    }

    public void Dispose() => _batch.Dispose();

    private void Draw(Camera camera, RenderTexture picture, ReadOnlySpan<Renderer> renderers)
    {
        var view = camera.View;
        // This must come before the picture is set as render target, because DrawLights sets the
        // light map as the target and leaves it set.
        var lights = camera.IsLit && AmbientLight.Current is { } ambient ? DrawLights(ambient, view) : null;

        device.SetRenderTarget(picture.TargetOn(device));
        var background = camera.Background;
        device.Clear(Color.FromNonPremultiplied(background.R, background.G, background.B, background.A));
        _batch.Begin(view.Size, lights, camera.Overwrites);
        var seen = view.Area;
        foreach (var renderer in renderers)
            if (renderer.Area.Overlaps(seen) && camera.Layers.Contains(renderer.Object.Layer))
                renderer.Draw(_batch, in view);
        _batch.End();
    }

    /// <summary>Renders the light map: the ambient light plus all lamps. Lit sprites are multiplied by it.</summary>
    private Texture2D DrawLights(AmbientLight ambient, in View view)
    {
        var target = Fit(ref _lights, view.Size).TargetOn(device);
        device.SetRenderTarget(target);
        device.Clear(ambient.Color);
        // A lamp's centre is its object's origin put through the view. Its radii are multiplied by
        // the view's scale alone, so scaling the object doesn't widen the light.
        _batch.BeginLamps(view.Size);
        foreach (var light in PointLight.Shining)
            _batch.DrawLamp(
                Transform.Apply(view.Place(light.Transform.Matrix), Vector2.Zero),
                light.InnerRadius * view.Scale,
                light.OuterRadius * view.Scale,
                light.Color * light.Intensity);
        _batch.End();
        return target;
    }

    /// <summary>Draws a camera's texture to the screen, scaled up by its pixel size.</summary>
    private void Show(Camera camera, RenderTexture picture)
    {
        _shape.Clear();
        _shape.Use(picture);
        // A picture of 320 x 180 with a pixel size of 4 covers 1280 x 720 screen pixels, starting
        // at the camera's margin.
        var size = new Vector2(picture.Width, picture.Height) * camera.PixelSize;
        _shape.AddQuad(new Area(camera.Margin, size), Vector2.Zero, Vector2.One, Color.White);
        _batch.Draw(_shape, Matrix3x2.Identity, Color.White);
    }

    private RenderTexture PictureFor(int camera, Point size)
    {
        // Pads the list so that slots match camera indices. If only camera 1 needs a picture, slot
        // 0 stays null.
        while (_pictures.Count <= camera)
            _pictures.Add(null);
        // The span gives a reference to the slot itself, so that Fit can replace the picture in
        // the list.
        return Fit(ref CollectionsMarshal.AsSpan(_pictures)[camera], size);
    }

    private static RenderTexture Fit([NotNull] ref RenderTexture? picture, Point size)
    {
        if (picture != null && picture.Width == size.X && picture.Height == size.Y)
            return picture;

        // Frees the device memory of the outgrown picture now, as nothing refers to it after the
        // next line.
        picture?.Release();
        return picture = new RenderTexture(size.X, size.Y);
    }
}
