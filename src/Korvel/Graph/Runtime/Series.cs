namespace Graph;

// The data of line charts.

public interface ISerie
{
    string Label { get; }

    Color Color { get; }
}

public interface IXValues
{
    double[] XValues { get; }
}

public interface IYValues
{
    double[] YValues { get; }
}

public interface IThickness
{
    float Thickness { get; }
}

/// <summary>A series with its drawing style.</summary>
public interface IDrawnSerie
{
    ISerie Serie { get; }
}

/// <summary>Values over time; its x values count days.</summary>
public sealed record TimeSerie(DateTime[] Dates, double[] YValues, Color Color, string Label) : ISerie, IXValues, IYValues
{
    public double[] XValues => Array.ConvertAll(Dates, static date => date.ToOADate());
}

public sealed record DoubleSerie(double[] XValues, double[] YValues, Color Color, string Label) : ISerie, IXValues, IYValues;

/// <summary>One value, drawn as a horizontal line across the chart.</summary>
public sealed record UniqueYValueSerie(double Value, Color Color, string Label) : ISerie, IYValues
{
    public double[] YValues => [Value];
}

public sealed record LineChartSerie(ISerie Serie, float Thickness) : IDrawnSerie, IThickness;
