using Tools;

namespace Graph;

public sealed record PieChartSerieModel(double Value, Material? Material, int Index) : IIndex;

/// <summary>Holds the slices of its child pie chart.</summary>
public sealed class PieChartDataContainer : Component
{
    [Authored] private bool _labelsInPercent;

    private readonly ReactiveValue<PieChartSerieModel[]?> _data = new();

    public bool IsLabelsInPercent => _labelsInPercent;

    public ReadOnlyReactiveValue<PieChartSerieModel[]?> Data => _data;

    public void SetData(double[] data, Material?[] materials) =>
        _data.Value = [.. data.Select((value, index) => new PieChartSerieModel(value, materials[index], index))];

    /// <summary>The start and size of a slice, as fractions of the total. Both are 0 if the total is 0.</summary>
    internal static (double Start, double Share) GetShare(PieChartSerieModel[] data, int index)
    {
        var total = data.Sum(static slice => slice.Value);
        return total == 0 ? (0, 0) : (data.Take(index).Sum(static slice => slice.Value) / total, data[index].Value / total);
    }
}
