namespace Graph;

/// <summary>The series of a line chart. A series is appended, or replaces the one at the given index.</summary>
public sealed class Axis
{
    private readonly ReactiveList<IDrawnSerie> _drawnSeries = [];

    public ReadOnlyReactiveList<IDrawnSerie> DrawnSeries => _drawnSeries;

    /// <summary>Emits on subscription and after every change of the series.</summary>
    public Observable<Unit> Changed => Observable.Merge(
        _drawnSeries.ReactiveCount.AsUnitObservable(), _drawnSeries.Cleared.AsUnitObservable(), _drawnSeries.Replaced.AsUnitObservable());

    public void LineChart(DateTime[] dates, double[] yValues, Color color, float thickness, int index = -1, string label = "") =>
        AddSerie(new LineChartSerie(new TimeSerie(dates, yValues, color, label), thickness), index);

    public void LineChart(double[] x, double[] yValues, Color color, float thickness, int index = -1, string label = "") =>
        AddSerie(new LineChartSerie(new DoubleSerie(x, yValues, color, label), thickness), index);

    public void HLine(double value, Color color, float thickness, int index = -1, string label = "") =>
        AddSerie(new LineChartSerie(new UniqueYValueSerie(value, color, label), thickness), index);

    public void AddSerie(IDrawnSerie serie, int index)
    {
        if (index >= 0 && index < _drawnSeries.Count)
            _drawnSeries[index] = serie;
        else
            _drawnSeries.Add(serie);
    }

    public void Clear() => _drawnSeries.Clear();

    public (double Min, double Max) GetXRange() => GetRange(static serie => (serie as IXValues)?.XValues);

    public (double Min, double Max) GetYRange() => GetRange(static serie => (serie as IYValues)?.YValues);

    /// <summary>The range from the smallest value to the largest; its length is never zero.</summary>
    private (double Min, double Max) GetRange(Func<ISerie?, double[]?> getValues)
    {
        var values = _drawnSeries.SelectMany(drawn => getValues(drawn?.Serie) ?? []).ToArray();
        if (values.Length == 0)
            return (0, 1);

        var (min, max) = (values.Min(), values.Max());
        return min == max ? (min - 0.5, max + 0.5) : (min, max);
    }
}
