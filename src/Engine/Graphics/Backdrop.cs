/*
 * Draws a sprite centred in each view and enlarged until it covers it. Build makes a quad around
 * the origin, and Draw scales and moves it for the view at hand.
 */
using System.Numerics;

namespace Engine2D;

/// <summary>Fills each camera's view behind everything else, and doesn't move with the camera.</summary>
public sealed class Backdrop : Renderer
{
    private static readonly Area Everywhere = new(new Vector2(-1e6f), new Vector2(2e6f));

    [Authored] private Sprite _sprite = null!;

    private readonly Mesh _mesh = new();

    public Backdrop() => Layer = SortingLayer.Backdrop;

    public Sprite Sprite
    {
        get => _sprite;
        set
        {
            _sprite = value;
            SetDirty();
        }
    }

    internal override Area Build()
    {
        _mesh.Clear();
        var size = _sprite.Size / _sprite.PixelsPerUnit;
        _mesh.Use(_sprite.Texture);
        _mesh.AddQuad(new Area(-size / 2, size), _sprite.UvAt(0, 0), _sprite.UvAt(1, 1), Color.White);
        // The quad's own bounds would be wrong here, since Draw places it anew for each view.
        return Everywhere;
    }

    internal override void Draw(Batch batch, in View view)
    {
        var seen = view.Area;
        // The larger ratio covers both axes: a 20 x 10 view over a 10 x 10 quad gives 2. The
        // sprite is never shrunk.
        var scale = Math.Max(1, Math.Max(seen.Width / _mesh.Area.Width, seen.Height / _mesh.Area.Height));
        var place = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(seen.Center.X, seen.Center.Y);
        batch.Draw(_mesh, view.Place(place), Color, Material);
    }
}
