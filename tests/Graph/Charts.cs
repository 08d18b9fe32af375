/*
 * Checks the geometry of line and pie charts on a bare rectangle of 100 by 100. Lines are read
 * back as mesh vertices, slices as angles, labels and hits, each after a few frames in which the
 * chart takes up its new data.
 */
using Graph;

namespace Tests.GraphTests;

public sealed class Charts : GameTest
{
    private readonly SceneObject _chart;

    public Charts()
    {
        // With this size and the pivot at zero, vertex positions read as percentages of the chart.
        _chart = Scenes.Add(new SceneObject("Chart", isInterface: true));
        (_chart.Rect.Size, _chart.Rect.Pivot) = (new Vector2(100, 100), Vector2.Zero);
    }

    [Fact]
    public void Lines_fill_the_rectangle_in_the_order_of_their_x_values()
    {
        var axis = _chart.AddComponent<AxisDataContainer>().Axis;
        var drawer = _chart.AddComponent<LineChartDrawer>();
        // A single value spans no range, so its line goes through the middle, at 50.
        axis.HLine(7, Color.Red, 0);
        Assert.Equal("0,50 100,50", Drawn());

        // Index 0 replaces the line at 7, while index 5 lies beyond the end and is still accepted.
        // Heights now run from 0 to 10, so the value 4 lands at 40. The last chart has three x
        // values but two y values and draws nothing.
        axis.HLine(10, Color.Red, 0, index: 0);
        axis.LineChart([3.0, 1.0, 2.0], [4, 0, 1], Color.Blue, 0, index: 5);
        axis.LineChart([1.0, 2.0, 3.0], [1, 2], Color.Blue, 0);
        Assert.Equal("0,100 100,100 0,0 50,10 100,40", Drawn());

        axis.Clear();
        Assert.Equal("", Drawn());

        string Drawn()
        {
            Frames(2);
            return string.Join(' ', drawer.GetMesh().Vertices.ToArray().Select(static vertex => $"{vertex.Position.X:0},{vertex.Position.Y:0}").Distinct());
        }
    }

    [Theory]
    [InlineData(new double[] { 1, 1, 2 }, "0+90 90+90 180+180", "1|1|2")]
    [InlineData(new double[] { 0, 5, 0 }, "0+0 0+360 360+0", "|5|")]
    [InlineData(new double[] { 1, 99, 0 }, "0+4 4+356 360+0", "|99|")]
    [InlineData(new double[] { 0, 0, 0 }, "0+0 0+0 0+0", "||")]
    public void Slices_follow_each_other_clockwise(double[] values, string angles, string labels)
    {
        // An arc is the value's share of 360 degrees: 1 of 4 gives 90. For 1 and 99 the arcs are
        // 3.6 and 356.4, rounded in the text. A sum of zero gives empty arcs, and a zero value an
        // empty label.
        var pie = _chart.AddComponent<PieChartDataContainer>();
        var slices = values.Select(_ => Assets.Load<Template>("Templates/PlayerMenu/Slice").Copy(_chart).Get<PieChartElementView>()!).ToArray();
        pie.SetData(values, new Material?[values.Length]);
        Frames(4);

        Assert.Equal(angles, string.Join(' ', slices.Select(static slice => $"{slice.StartAngle:0}+{slice.ArcAngle:0}")));
        Assert.Equal(labels, string.Join('|', slices.Select(static slice => slice.GetBelow<Label>()!.Text)));
        // Clockwise from the top, the points lie at 45, 135 and 315 degrees, one in each slice of
        // 90, 90 and 180. Single fails if two slices claim a point.
        if (values[2] > 0)
            Assert.Equal([0, 1, 2], new Vector2[] { new(9, 9), new(9, -9), new(-9, 9) }.Select(point => slices.Single(slice => slice.IsHit(point)).Index));
    }
}
