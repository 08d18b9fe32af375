/*
 * Subscribes to the axis while enabled and rewrites all three labels on each change. The days come
 * from the time series alone, the highest value from the y range of the axis.
 */
using Localization;
using Tools;

namespace Graph;

/// <summary>Writes the first and last day and the highest value of the nearest axis beside its chart.</summary>
public sealed class TimeChartScaleView : Component
{
    private const string DayFormat = "d MMM";

    [Authored] private Label _first = null!;
    [Authored] private Label _last = null!;
    [Authored] private Label _highest = null!;

    protected override void OnEnabled()
    {
        var axis = this.GetAbove<AxisDataContainer>()!.Axis;
        axis.Changed.Subscribe(_ => Show(axis)).AddToEnabled(this);
    }

    private void Show(Axis axis)
    {
        // Series may cover different days, so their dates are pooled before taking the extremes.
        // Without any dates all three labels are cleared.
        var dates = axis.DrawnSeries.Select(static drawn => drawn.Serie).OfType<TimeSerie>().SelectMany(static serie => serie.Dates).ToArray();
        (_first.Text, _last.Text, _highest.Text) =
            dates.Length == 0 ? ("", "", "") : (Write(dates.Min()), Write(dates.Max()), axis.GetYRange().Max.ToCultureString());
    }

    private static string Write(DateTime utc) => utc.ToLocalTimeZone().ToLocalizedString(DayFormat);
}
