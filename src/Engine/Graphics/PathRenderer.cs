namespace Engine2D;

/// <summary>Shows a filled shape in the world, in the renderer's colour.</summary>
public sealed class PathRenderer : MeshRenderer
{
    [Authored] private VectorPath? _path;

    /// <summary>Assign it again after modifying the path, to rebuild the mesh.</summary>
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
