namespace Graph;

/// <summary>Holds the series drawn by the line charts on its object and its children.</summary>
public sealed class AxisDataContainer : Component
{
    public Axis Axis { get; } = new();

    public ReadOnlyReactiveList<IDrawnSerie> DrawSeries => Axis.DrawnSeries;
}
