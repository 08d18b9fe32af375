namespace Engine2D;

/// <summary>An invisible graphic that receives pointer events over its whole rectangle.</summary>
public class TouchArea : Graphic
{
    protected sealed override void BuildMesh(Mesh mesh) { }
}
