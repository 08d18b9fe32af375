namespace Graph;

// Sample data for charts.

/// <summary>Gives the pie chart on its object fixed values.</summary>
public sealed class PieChartDataSetter : Component
{
    [Authored] private double[] _data = [];
    [Authored] private Material[] _materials = [];

    protected override void OnStarted() => this.Get<PieChartDataContainer>()!.SetData(_data, _materials);
}

/// <summary>Fills the axis on its object with a random value for each of the next days.</summary>
public sealed class LineChartTestGraphDrawer : Component
{
    [Authored] private int _n = 10;
    [Authored] private Color _color = Color.White;
    [Authored] private Color _hLineColor = Color.White;

    protected override void OnStarted()
    {
        var axis = this.Get<AxisDataContainer>()!.Axis;
        var days = Enumerable.Range(0, _n).Select(static day => Time.LocalNow.AddDays(day)).ToArray();
        axis.Clear();
        axis.LineChart(days, Array.ConvertAll(days, static _ => (double)Chance.Source.Next(101)), _color, thickness: 10);
        axis.HLine(50, _hLineColor, thickness: 5);
    }
}
