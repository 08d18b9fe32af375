using UITools;

namespace Graph;

/// <summary>Draws the series of the nearest axis so that their extremes lie on the edges of its rectangle.</summary>
public sealed class LineChartDrawer : Graphic
{
    private AxisDataContainer? _axis;
    private double _xMin, _xMax, _yMin, _yMax;

    protected override void OnCreated() => _axis = this.GetAbove<AxisDataContainer>();

    protected override void OnStarted() => _axis?.Axis.Changed.Subscribe(_ => SetDirty()).AddTo(this);

    protected override void BuildMesh(Mesh mesh)
    {
        if (_axis == null)
            return;

        (_xMin, _xMax) = _axis.Axis.GetXRange();
        (_yMin, _yMax) = _axis.Axis.GetYRange();
        foreach (var line in _axis.DrawSeries.OfType<LineChartSerie>())
            mesh.DrawSegments(line.Serie.Color, [.. GetPoints(line.Serie).Select(ToLocal)], line.Thickness, fillGaps: true);
    }

    /// <summary>A series with a single x or y value gives a line across the chart; one with mismatched x and y counts gives no points.</summary>
    private IEnumerable<(double X, double Y)> GetPoints(ISerie serie) => ((serie as IXValues)?.XValues ?? [], (serie as IYValues)?.YValues ?? []) switch
    {
        ([var x], []) => [(x, _yMin), (x, _yMax)],
        ([], [var y]) => [(_xMin, y), (_xMax, y)],
        var (x, y) when x.Length == y.Length => x.Zip(y).OrderBy(static point => point.First),
        _ => [],
    };

    private Vector2 ToLocal((double X, double Y) point) =>
        Rect.Area.Min + Rect.Area.Size * new Vector2((float)((point.X - _xMin) / (_xMax - _xMin)), (float)((point.Y - _yMin) / (_yMax - _yMin)));
}
