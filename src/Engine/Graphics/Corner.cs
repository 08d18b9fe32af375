using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>A vertex in the graphics device's format, with the colours that white and black in the texture are mapped to.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Corner : IVertexType
{
    public static readonly VertexDeclaration Declaration = new(
        new VertexElement(0, VertexElementFormat.Vector2, VertexElementUsage.Position, 0),
        new VertexElement(8, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0),
        new VertexElement(16, VertexElementFormat.Color, VertexElementUsage.Color, 0),
        new VertexElement(20, VertexElementFormat.Color, VertexElementUsage.Color, 1));

    public Vector2 Position;
    public Vector2 Uv;
    public Color Light;

    /// <summary>Its alpha is how strongly lights affect the vertex.</summary>
    public Color Dark;

    readonly VertexDeclaration IVertexType.VertexDeclaration => Declaration;
}
