namespace Engine2D;

/// <summary>Shows a whole texture across its rectangle, such as a camera's view or a texture made by code.</summary>
public sealed class RawImage : Graphic
{
    private Texture? _texture;

    public Texture? Texture
    {
        get => _texture;
        set
        {
            if (_texture == value)
                return;

            _texture = value;
            SetDirty();
        }
    }

    protected override void BuildMesh(Mesh mesh)
    {
        if (_texture == null)
            return;

        mesh.Use(_texture);
        mesh.AddQuad(SpriteMesh.OnWholePixels(Rect.Area, Canvas?.Scale ?? 1), Vector2.Zero, Vector2.One, Color);
    }
}
