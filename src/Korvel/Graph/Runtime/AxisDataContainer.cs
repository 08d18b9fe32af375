namespace Graph;

/// <summary>Holds the series that the line charts at and below its object draw.</summary>
public sealed class AxisDataContainer : Component
{
    public Axis Axis { get; } = new();

    public ReadOnlyReactiveList<IDrawnSerie> DrawSeries => Axis.DrawnSeries;
}
