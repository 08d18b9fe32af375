/*
 * Supplies the camera's limits as a size, a centre and a point test, all computed from four wall
 * colliders at each call. Walls built in OnCreated become children of this object and stand just
 * outside the map area, with their inner faces on its edges. The members need the colliders to
 * exist, so they can't be used before OnCreated unless the walls are authored.
 */
namespace Tools2D;

/// <summary>The colliders around a scene that limit the camera. If none are authored, they are built around the map area named "camera".</summary>
public sealed class CameraBoundsHolder : Component
{
    /// <summary>More than a camera moves in one frame.</summary>
    private const float Thickness = 10;

    [Authored] private BoxCollider? _left;
    [Authored] private BoxCollider? _top;
    [Authored] private BoxCollider? _right;
    [Authored] private BoxCollider? _bottom;

    /// <summary>
    /// A built bottom wall is exactly as wide as the area, and a built left wall exactly as high,
    /// so these two give its size.
    /// </summary>
    public float Width => _bottom!.Bounds.Width;

    public float Height => _left!.Bounds.Height;

    /// <summary>
    /// Built opposite walls lie equally far outside the area, so their midpoint is its centre: for
    /// edges at 0 and 100, walls at -5 and 105 give 50.
    /// </summary>
    public Vector2 Center => new(
        (_right!.Transform.Position.X + _left!.Transform.Position.X) / 2,
        (_top!.Transform.Position.Y + _bottom!.Transform.Position.Y) / 2);

    public bool IsInside(Vector2 point) => new Area(Center - new Vector2(Width, Height) / 2, new Vector2(Width, Height)).Contains(point);

    protected override void OnCreated()
    {
        // Only the left wall decides: if it is authored, nothing is built, so the other three must
        // be authored too.
        if (_left != null || Scenes.Find<SceneMap>()?.Map.OfKind("camera").FirstOrDefault() is not { } camera)
            return;

        var area = camera.Area;
        // Each wall's centre is moved outwards by half the thickness; Y grows upwards, so the top
        // wall adds it and the bottom one subtracts it.
        _left = AddWall("Left", new Vector2(area.Left - Thickness / 2, area.Center.Y), new Vector2(Thickness, area.Height));
        _top = AddWall("Top", new Vector2(area.Center.X, area.Top + Thickness / 2), new Vector2(area.Width, Thickness));
        _right = AddWall("Right", new Vector2(area.Right + Thickness / 2, area.Center.Y), new Vector2(Thickness, area.Height));
        _bottom = AddWall("Bottom", new Vector2(area.Center.X, area.Bottom - Thickness / 2), new Vector2(area.Width, Thickness));
    }

    private BoxCollider AddWall(string name, Vector2 position, Vector2 size)
    {
        var wall = new SceneObject(name) { Layer = Object.Layer };
        wall.Transform.Position = position;
        wall.SetParent(Object);
        return (BoxCollider)wall.AddComponent(new BoxCollider { IsTrigger = true, Size = size });
    }
}
