/*
 * Parses path data, fills it into a mesh and compares the summed area of the mesh's triangles with
 * the known area of the shape, within one percent. Data that breaks the grammar must raise a
 * FormatException that tells where reading stopped.
 */
namespace Tests.EngineTests;

public sealed class FilledPaths
{
    /// <summary>
    /// The packed "0110" reads as flags 0 and 1, then 10. Radius 1 can't span a chord of 10, so it
    /// grows to 5 and gives a half circle of 39.3. The last outline cuts a 2 by 2 hole from a 10 by
    /// 10 square, leaving 96.
    /// </summary>
    [Theory]
    [InlineData("M0 0H10V10H0Z", 100)]
    [InlineData("m 0,0 10,0 0,10 -10,0 z", 100)]
    [InlineData("M0 0 L10 0 L10 10 L5 2 L0 10", 60)]
    [InlineData("M0 0L10 0L10 10L0 10ZM20 0l.5.5-1e0 0z", 100.25)]
    [InlineData("M5 0C7.761 0 10 2.239 10 5S7.761 10 5 10 0 7.761 0 5 2.239 0 5 0", 78.5)]
    [InlineData("M0 5a5 5 0 0110 0 5 5 0 01-10 0z", 78.5)]
    [InlineData("M0 5A5 5 0 0 0 10 5", 39.3)]
    [InlineData("M5 0A5 5 0 1 0 10 5", 71.4)]
    [InlineData("M0 0A1 1 0 0 1 10 0", 39.3)]
    [InlineData("M10 0A10 5 90 0 1 0 0", 78.5)]
    [InlineData("M0 0Q5 10 10 0T20 0V-20H0Z", 400)]
    [InlineData("M0 0H10V10H0V0L2 2V4H4V2H2Z", 96)]
    public void Cover_their_whole_inside(string data, double area)
    {
        var mesh = new Mesh();
        VectorPath.Parse(data).Fill(mesh, Color.White);

        var covered = 0f;
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (At(mesh, i), At(mesh, i + 1), At(mesh, i + 2));
            // Half the cross product of two sides. Taking it absolute ignores winding, and
            // triangles that overlap make the sum too large.
            covered += Math.Abs((b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X)) / 2;
        }

        Assert.Equal(area, covered, area * 0.01);
    }

    [Theory]
    [InlineData("10 10")]
    [InlineData("M 0 0 L 5")]
    [InlineData("M 0 0 X 5 5")]
    [InlineData("M 0 0 Z 5 5")]
    public void Name_the_place_that_cannot_be_read(string data) =>
        Assert.Contains("can't be read from its character", Assert.Throws<FormatException>(() => VectorPath.Parse(data)).Message);

    private static Vector2 At(Mesh mesh, int index) => mesh.Vertices[mesh.Indices[index]].Position;
}
