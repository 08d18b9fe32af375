using System.Numerics;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>Collects all visible triangles. Consecutive ones from the same texture page are sent to the graphics device in one draw call.</summary>
internal sealed class Batch(GraphicsDevice device) : IDisposable
{
    private const int MostCorners = ushort.MaxValue;

    private static readonly int[] QuadOrder = [0, 1, 2, 2, 1, 3];
    private static readonly RasterizerState Scissors = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    private readonly TexturePages _pages = new(device);
    private readonly SpriteShader _shader = new(device);
    private readonly List<Call> _calls = [];
    private readonly Mesh _painted = new();
    private readonly Corner[] _corners = GC.AllocateUninitializedArray<Corner>(MostCorners);
    private short[] _indices = GC.AllocateUninitializedArray<short>(MostCorners * 3 / 2);
    private int _cornerCount;
    private int _indexCount;
    private Rectangle _view;
    private bool _isSmooth;

    /// <summary>Begins a view of <paramref name="size"/> pixels on the device's current target, with an optional light map.</summary>
    public void Begin(Point size, Texture2D? lights = null, bool overwrites = false)
    {
        BeginView(size, overwrites ? BlendState.Opaque : BlendState.AlphaBlend);
        if (lights == null)
            _shader.UsePlain(size);
        else
            _shader.UseLit(size, lights);
    }

    /// <summary>Begins a view whose pictures are drawn at scales that are no whole numbers.</summary>
    public void BeginSmooth(Point size)
    {
        BeginView(size, BlendState.AlphaBlend);
        _isSmooth = true;
    }

    /// <summary>Begins a view in which lamps are blended additively.</summary>
    public void BeginLamps(Point size)
    {
        BeginView(size, BlendState.Additive);
        _shader.UseLamps(size);
    }

    /// <summary>
    /// Draws a mesh. The matrix transforms its points to view coordinates: for the interface, screen pixels from the lower left.
    /// The colour is multiplied into all vertices; anything outside the clip, in view coordinates, is cut off.
    /// </summary>
    public void Draw(Mesh mesh, in Matrix3x2 matrix, Color color, Material? material = null, Area? clip = null)
    {
        if (material is { IsGradient: true })
        {
            material.Paint(mesh, _painted);
            mesh = _painted;
        }

        var shading = new Shading(color, material);
        foreach (ref readonly var run in mesh.Runs)
            if (run.IndexCount > 0)
                Draw(mesh, in run, in matrix, in shading, clip);
    }

    /// <summary>Adds a round light to a lamp view, in that view's pixels.</summary>
    public void DrawLamp(Vector2 center, float innerRadius, float outerRadius, Color color)
    {
        if (outerRadius <= 0)
            return;

        MakeRoom(4, 6);
        var dark = new Color(Math.Clamp(innerRadius / outerRadius, 0, 0.99f), 0, 0);
        for (var i = 0; i < 4; i++)
        {
            var place = new Vector2(i % 2 * 2 - 1, i / 2 * 2 - 1);
            _corners[_cornerCount + i] = new Corner { Position = center + place * outerRadius, Uv = place, Light = color, Dark = dark };
        }

        for (var i = 0; i < QuadOrder.Length; i++)
            _indices[_indexCount + i] = (short)(_cornerCount + QuadOrder[i]);
        AddCall(_pages.White.Page!, _view, 4, 6);
    }

    /// <summary>Submits everything drawn since the view began.</summary>
    public void End()
    {
        // A new page takes the place of a bound texture unnoticed by MonoGame, so have both bound again.
        var lights = device.Textures[1];
        device.Textures[0] = device.Textures[1] = null;
        device.Textures[1] = lights;

        foreach (var call in _calls)
        {
            if (_isSmooth)
                UseShaderFor(call.Picture);
            device.Textures[0] = call.Picture;
            device.SamplerStates[0] = _isSmooth || call.Picture.LevelCount > 1 ? SamplerState.LinearClamp : SamplerState.PointClamp;
            device.ScissorRectangle = call.Scissors;
            device.DrawUserIndexedPrimitives(
                PrimitiveType.TriangleList, _corners, 0, _cornerCount, _indices, call.FirstIndex, call.IndexCount / 3, Corner.Declaration);
        }

        _calls.Clear();
        (_cornerCount, _indexCount) = (0, 0);
    }

    public void Dispose()
    {
        _pages.Dispose();
        _shader.Dispose();
    }

    private void BeginView(Point size, BlendState blending)
    {
        _view = new Rectangle(Point.Zero, size);
        _isSmooth = false;
        device.BlendState = blending;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = Scissors;
        device.SamplerStates[0] = SamplerState.PointClamp;
        device.SamplerStates[1] = SamplerState.PointClamp;
    }

    /// <summary>A picture with smaller copies of itself is smooth already.</summary>
    private void UseShaderFor(Texture2D picture)
    {
        if (picture.LevelCount > 1)
            _shader.UsePlain(_view.Size);
        else
            _shader.UseSmooth(_view.Size, new Point(picture.Width, picture.Height));
    }

    private void Draw(Mesh mesh, in MeshRun run, in Matrix3x2 matrix, in Shading shading, Area? clip)
    {
        MakeRoom(run.VertexCount, run.IndexCount);
        var spot = Place(run.Texture);
        var corners = _corners.AsSpan(_cornerCount, run.VertexCount);
        var vertices = mesh.Vertices.Slice(run.FirstVertex, run.VertexCount);
        for (var i = 0; i < corners.Length; i++)
        {
            ref readonly var vertex = ref vertices[i];
            ref var corner = ref corners[i];
            corner.Position = Transform.Apply(matrix, vertex.Position);
            corner.Uv = vertex.Uv * spot.Scale + spot.Offset;
            shading.Apply(vertex.Color, out corner.Light, out corner.Dark);
        }

        var scissors = clip is { } area ? Cut(area, corners) : _view;
        if (scissors.IsEmpty)
            return;

        var from = mesh.Indices.Slice(run.FirstIndex, run.IndexCount);
        var to = _indices.AsSpan(_indexCount, run.IndexCount);
        var shift = _cornerCount - run.FirstVertex;
        for (var i = 0; i < to.Length; i++)
            to[i] = (short)(from[i] + shift);

        AddCall(spot.Page!, scissors, run.VertexCount, run.IndexCount);
    }

    private void MakeRoom(int cornerCount, int indexCount)
    {
        if (_cornerCount + cornerCount > MostCorners)
            End();
        if (_indexCount + indexCount > _indices.Length)
            Array.Resize(ref _indices, Math.Max(_indices.Length * 2, _indexCount + indexCount));
    }

    /// <summary>Queues the vertices and indices just written, merging them into the previous draw call if possible.</summary>
    private void AddCall(Texture2D picture, Rectangle scissors, int cornerCount, int indexCount)
    {
        var calls = CollectionsMarshal.AsSpan(_calls);
        if (calls.Length > 0 && calls[^1].Picture == picture && calls[^1].Scissors == scissors)
            calls[^1].IndexCount += indexCount;
        else
            _calls.Add(new Call(picture, scissors, _indexCount, indexCount));

        _cornerCount += cornerCount;
        _indexCount += indexCount;
    }

    private TextureSpot Place(Texture? texture)
    {
        if (texture == null)
            return _pages.WhiteOn(_calls.Count > 0 ? _calls[^1].Picture : null);
        if (_pages.TryPlace(texture, out var spot))
            return spot;

        End();
        _pages.Restart();
        return _pages.TryPlace(texture, out spot)
            ? spot
            : throw new InvalidOperationException($"No room for a picture of {texture.Width} x {texture.Height} pixels.");
    }

    /// <summary>The scissor rectangle: the whole view if the clip cuts nothing off, empty if it cuts off everything.</summary>
    private Rectangle Cut(Area clip, ReadOnlySpan<Corner> corners)
    {
        var (min, max) = (corners[0].Position, corners[0].Position);
        foreach (ref readonly var corner in corners)
        {
            min = Vector2.Min(min, corner.Position);
            max = Vector2.Max(max, corner.Position);
        }

        if (min.X >= clip.Left && min.Y >= clip.Bottom && max.X <= clip.Right && max.Y <= clip.Top)
            return _view;
        if (!clip.Overlaps(Area.Between(min, max)))
            return Rectangle.Empty;

        var (left, top) = ((int)MathF.Round(clip.Left), _view.Height - (int)MathF.Round(clip.Top));
        var (right, bottom) = ((int)MathF.Round(clip.Right), _view.Height - (int)MathF.Round(clip.Bottom));
        return Rectangle.Intersect(_view, new Rectangle(left, top, right - left, bottom - top));
    }

    private record struct Call(Texture2D Picture, Rectangle Scissors, int FirstIndex, int IndexCount);
}
