/*
 * Times two ways of drawing the same town in a MonoGame window. Measure runs a window until it
 * exits by itself, then prints its results; the base class takes the times and allocations in
 * Draw, and a subclass only supplies LoadContent and DrawFrame. TownWindow advances and paints the
 * engine each frame, while BareTownWindow turns the town into fixed quads once and redraws those,
 * which gives a floor to compare with.
 */
using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Tools.Benchmark;

/// <summary>A window that draws as fast as it can, and prints the median time of a frame and the memory that one takes.</summary>
internal abstract class Frames : Game
{
    private const int WarmUp = 300;

    private readonly double[] _milliseconds = new double[900];
    /// <summary>
    /// Negative during the 300 frames of warm-up, then the index into the times; nothing is
    /// recorded below zero.
    /// </summary>
    private int _frame = -WarmUp;
    private long _began;
    private long _allocated;

    protected Frames()
    {
        _ = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = Screen.Width,
            PreferredBackBufferHeight = Screen.Height,
            PreferredDepthStencilFormat = DepthFormat.None,
            SynchronizeWithVerticalRetrace = false,
        };
        // With a fixed step or vertical sync the frame rate would be capped, and the times would
        // show waiting. The next line removes the sleep of an unfocused window for the same
        // reason.
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
    }

    public static void Measure(Frames window)
    {
        window.Run();
        // Sorting gives the median, element 450 of 900, which single hitches hardly move. The
        // bytes are a mean over the same number of frames.
        Array.Sort(window._milliseconds);
        Console.Write($"{window._milliseconds[window._milliseconds.Length / 2]:0.000} {(double)window._allocated / window._milliseconds.Length:0.0}");
    }

    protected abstract void DrawFrame();

    protected override void Draw(GameTime gameTime)
    {
        var now = Stopwatch.GetTimestamp();
        // The time runs from the start of one Draw to the next, so it holds all work between, and
        // belongs to the frame that began last time. That is why it is stored before _frame goes
        // up.
        if (_frame >= 0)
            _milliseconds[_frame] = Stopwatch.GetElapsedTime(_began, now).TotalMilliseconds;
        _began = now;
        if (++_frame == _milliseconds.Length)
        {
            Exit();
            return;
        }

        var before = GC.GetAllocatedBytesForCurrentThread();
        DrawFrame();
        if (_frame >= 0)
            _allocated += GC.GetAllocatedBytesForCurrentThread() - before;
    }
}

/// <summary>The town as the engine plays it.</summary>
internal sealed class TownWindow : Frames
{
    private Painter _painter = null!;

    protected override void LoadContent()
    {
        _painter = new Painter(GraphicsDevice);
        Town.Open();
    }

    protected override void DrawFrame()
    {
        Engine.Advance(1 / 60.0);
        _painter.Draw(null);
    }
}

/// <summary>The town's quads, drawn by the least code that MonoGame needs for them.</summary>
internal sealed class BareTownWindow : Frames
{
    private readonly Dictionary<Engine2D.Texture, Texture2D> _textures = [];
    private readonly List<Quad> _world = [];
    private readonly List<Quad> _page = [];
    private SpriteBatch _batch = null!;
    private RenderTarget2D _target = null!;

    protected override void LoadContent()
    {
        _batch = new SpriteBatch(GraphicsDevice);
        _target = new RenderTarget2D(GraphicsDevice, Screen.Width / Screen.WorldScale, Screen.Height / Screen.WorldScale);
        Town.Open();
        Engine.Advance(1 / 60.0);
        foreach (var renderer in WorldOrder.Refresh())
        {
            var sprite = ((SpriteRenderer)renderer).Sprite!;
            // World y points up and the target's y down, hence the minus; half the target's size,
            // added below, puts the world's origin in the middle.
            var corner = new Vector2(renderer.Area.Left, -renderer.Area.Top) * Camera.PixelsPerUnit;
            var place = Vector2.Round(corner + _target.Bounds.Size.ToVector2() / 2).ToPoint();
            _world.Add(new Quad(Upload(sprite.Texture), sprite.Source, new Rectangle(place, sprite.Source.Size)));
        }

        var mesh = Scenes.Find<Label>()!.GetMesh();
        foreach (var run in mesh.Runs)
            for (var i = run.FirstVertex; i < run.FirstVertex + run.VertexCount; i += 4)
                _page.Add(Read(run.Texture!, mesh.Vertices.Slice(i, 4)));
    }

    protected override void DrawFrame()
    {
        GraphicsDevice.SetRenderTarget(_target);
        GraphicsDevice.Clear(Color.Black);
        Draw(_world);
        // The target must be unbound before it can be drawn as a texture. It is then enlarged by
        // WorldScale, with point sampling to keep hard pixel edges; the page is drawn over it at
        // full size.
        GraphicsDevice.SetRenderTarget(null);
        _batch.Begin(samplerState: SamplerState.PointClamp);
        _batch.Draw(_target, new Rectangle(0, 0, Screen.Width, Screen.Height), Color.White);
        _batch.End();
        Draw(_page);
    }

    private void Draw(List<Quad> quads)
    {
        _batch.Begin(samplerState: SamplerState.PointClamp);
        foreach (var quad in quads)
            _batch.Draw(quad.Texture, quad.Place, quad.Source, Color.White);
        _batch.End();
    }

    /// <summary>Turns the four corners of a character back into rectangles.</summary>
    private Quad Read(Engine2D.Texture texture, ReadOnlySpan<Vertex> corners)
    {
        var (min, max) = (corners[0], corners[0]);
        foreach (var corner in corners)
        {
            min = new Vertex(Vector2.Min(min.Position, corner.Position), Color.White, Vector2.Min(min.Uv, corner.Uv));
            max = new Vertex(Vector2.Max(max.Position, corner.Position), Color.White, Vector2.Max(max.Uv, corner.Uv));
        }

        // Uv runs from 0 to 1: 0.25 to 0.5 on a texture 256 wide becomes 64 texels, starting at
        // 64.
        var size = new Vector2(texture.Width, texture.Height);
        var place = new Vector2(min.Position.X + Screen.Width / 2f, Screen.Height / 2f - max.Position.Y);
        return new Quad(
            Upload(texture),
            new Rectangle((min.Uv * size).ToPoint(), ((max.Uv - min.Uv) * size).ToPoint()),
            new Rectangle(place.ToPoint(), (max.Position - min.Position).ToPoint()));
    }

    private Texture2D Upload(Engine2D.Texture texture)
    {
        if (_textures.TryGetValue(texture, out var uploaded))
            return uploaded;

        uploaded = new Texture2D(GraphicsDevice, texture.Width, texture.Height);
        // SpriteBatch's default blending expects colour multiplied by alpha: (200, 100, 0, 128)
        // becomes (100, 50, 0, 128).
        uploaded.SetData(texture.Pixels.Select(pixel => Color.FromNonPremultiplied(pixel.R, pixel.G, pixel.B, pixel.A)).ToArray());
        return _textures[texture] = uploaded;
    }

    private readonly record struct Quad(Texture2D Texture, Rectangle Source, Rectangle Place);
}
