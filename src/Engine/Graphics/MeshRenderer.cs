namespace Engine2D;

/// <summary>Draws a mesh in the world, and rebuilds it only after a change.</summary>
public abstract class MeshRenderer : Renderer
{
    private readonly Mesh _mesh = new();

    internal sealed override void Draw(Batch batch, in View view) =>
        batch.Draw(_mesh, view.Place(Transform.Matrix), Color, Material);

    internal sealed override Area Build()
    {
        _mesh.Clear();
        BuildMesh(_mesh);
        return _mesh.Area;
    }

    /// <summary>Fills the mesh in local units.</summary>
    protected abstract void BuildMesh(Mesh mesh);
}
