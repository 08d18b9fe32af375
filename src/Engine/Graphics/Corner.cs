using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>A corner as the graphics device reads it: with the colours that white and black in the picture become.</summary>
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

    /// <summary>Its alpha says how much lights matter.</summary>
    public Color Dark;

    readonly VertexDeclaration IVertexType.VertexDeclaration => Declaration;
}
