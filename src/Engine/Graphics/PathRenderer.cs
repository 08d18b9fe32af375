namespace Engine2D;

/// <summary>Shows a filled shape in the world, in the renderer's colour.</summary>
public sealed class PathRenderer : MeshRenderer
{
    [Authored] private VectorPath? _path;

    /// <summary>After something was added to it, set it again.</summary>
    public VectorPath? Path
    {
        get => _path;
        set
        {
            _path = value;
            SetDirty();
        }
    }

    protected override void BuildMesh(Mesh mesh) => _path?.Fill(mesh, Color.White);
}
