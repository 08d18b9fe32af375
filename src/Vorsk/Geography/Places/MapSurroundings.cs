using Tools2D;

/// <summary>
/// Draws darkness around the camera bounds of the map, for windows that are larger than those bounds. While the camera sinks below them
/// to make room for a panel, it leaves the ground there in sight.
/// </summary>
public sealed class MapSurroundings : MeshRenderer
{
    /// <summary>In units; wider than any window.</summary>
    private const float Width = 100;

    private CameraTargetFollowerWithinConstraintArea? _camera;

    protected override void OnStarted()
    {
        _camera = Scenes.Find<CameraTargetFollowerWithinConstraintArea>();
        _camera?.DropProperty.Subscribe(_ => SetDirty()).AddTo(this);
    }

    protected override void BuildMesh(Mesh mesh)
    {
        if (this.Get<CameraBoundsHolder>() is not { } bounds)
            return;

        var half = new Vector2(bounds.Width, bounds.Height) / 2;
        var (min, max) = (bounds.Center - half - new Vector2(0, _camera?.Drop ?? 0), bounds.Center + half);
        var (lowest, highest) = (min - new Vector2(Width), max + new Vector2(Width));
        Add(lowest, new Vector2(min.X, highest.Y));
        Add(new Vector2(max.X, lowest.Y), highest);
        Add(new Vector2(min.X, lowest.Y), new Vector2(max.X, min.Y));
        Add(new Vector2(min.X, max.Y), new Vector2(max.X, highest.Y));

        void Add(Vector2 from, Vector2 to) => mesh.AddQuad(Area.Between(from, to), Vector2.Zero, Vector2.One, Color.White);
    }
}
