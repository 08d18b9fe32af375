/*
 * Builds a mesh of seven vertex pairs, from hue 0 at the left edge to hue 1 at the right, and lets
 * the vertex colours blend between them.
 */
using Tools;

namespace ColorPicker;

/// <summary>Draws all hues from left to right.</summary>
public sealed class HueStrip : Graphic
{
    private const int Sectors = 6;

    protected override void BuildMesh(Mesh mesh)
    {
        var area = Rect.Area;
        for (var i = 0; i <= Sectors; i++)
        {
            var (x, color) = (area.Left + area.Width * i / Sectors, new Hsv((float)i / Sectors, 1, 1).ToColor());
            var top = mesh.AddVertex(new Vector2(x, area.Top), color);
            mesh.AddVertex(new Vector2(x, area.Bottom), color);
            if (i == 0)
                continue;

            // The previous pair is top - 2 and top - 1, which holds only while each step adds its
            // top vertex first.
            mesh.AddTriangle(top - 2, top, top - 1);
            mesh.AddTriangle(top - 1, top, top + 1);
        }
    }
}
