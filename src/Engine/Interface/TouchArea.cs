namespace Engine2D;

/// <summary>Shows nothing and answers the pointer in the whole rectangle.</summary>
public class TouchArea : Graphic
{
    protected sealed override void BuildMesh(Mesh mesh) { }
}
