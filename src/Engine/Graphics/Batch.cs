using System.Numerics;

namespace Engine2D;

/// <summary>
/// Everything visible passes through here as triangles. What follows each other with the same picture, material
/// and clip reaches the graphics device in one call.
/// </summary>
internal sealed class Batch
{
    /// <summary>
    /// Draws a mesh. The matrix takes its points to the view: for interface that is pixels of the screen from the lower left.
    /// The colour is multiplied into all corners; nothing outside the clip, given in units of the view, is shown.
    /// </summary>
    public void Draw(Mesh mesh, in Matrix3x2 matrix, Color color, Material? material = null, Area? clip = null)
    {
    }
}
