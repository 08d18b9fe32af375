/*
 * Shows an array of slice models as pie slices, labels and legend entries, each subscribing in
 * OnStarted to the data of the PieChartDataContainer above it. A slice takes the entry at its
 * sibling index and turns its share of the whole into angles, which BuildMesh draws and IsHit
 * tests against. Its label reads the same index through the IIndex above it. A legend entry
 * instead looks for the model that carries its authored index.
 */
using TextTools;
using Tools;
using UITools;

namespace Graph;

/// <summary>A slice of a pie chart, selected by its sibling index. Angles are degrees, clockwise from the top.</summary>
public sealed class PieChartElementView : Graphic, IIndex
{
    private const int Segments = 64;

    public int Index => Object.SiblingIndex;

    public float StartAngle { get; private set; }

    public float ArcAngle { get; private set; }

    public override bool IsHit(Vector2 localPoint)
    {
        // Atan2 runs counter-clockwise from the right, so subtracting from 450 makes it clockwise
        // from the top: right 0 gives 90, top 90 gives 0, bottom -90 gives 180. Using 450 rather
        // than 90 keeps the left side of % positive.
        var angle = (450 - float.RadiansToDegrees(MathF.Atan2(localPoint.Y, localPoint.X))) % 360;
        return base.IsHit(localPoint) && angle >= StartAngle && angle <= StartAngle + ArcAngle;
    }

    protected override void OnStarted() => this.GetAbove<PieChartDataContainer>()?.Data.Subscribe(Refresh).AddTo(this);

    protected override void BuildMesh(Mesh mesh)
    {
        if (ArcAngle != 0)
            mesh.AddArc(Color, Vector2.Zero, StartAngle, ArcAngle, Rect.Area.Width / 2, clockwise: true, Segments);
    }

    private void Refresh(PieChartSerieModel[]? data)
    {
        if (data == null || Index >= data.Length)
            return;

        // Start and share are fractions of the full circle: a start of 0.25 and a share of 0.5
        // become 90 and 180 degrees.
        var (start, share) = PieChartDataContainer.GetShare(data, Index);
        (Material, StartAngle, ArcAngle) = (data[Index].Material, (float)(start * 360), (float)(share * 360));
        SetDirty();
    }
}

/// <summary>Shows the value of the parent slice at its centre, unless the slice is too thin.</summary>
public sealed class PieChartElementLabelView : BasicText
{
    [Authored] private float _prcMinToDisplay = 0.02f;

    protected override void OnStarted()
    {
        var chart = this.GetAbove<PieChartDataContainer>()!;
        chart.Data.QuietFrames(1).Subscribe(data => Refresh(data, chart.IsLabelsInPercent)).AddTo(this);
    }

    private void Refresh(PieChartSerieModel[]? data, bool inPercent)
    {
        var index = this.GetAbove<IIndex>()!.Index;
        // With null data the comparison is false, so share is 0 and the method returns before data
        // is read below.
        var (start, share) = index < data?.Length ? PieChartDataContainer.GetShare(data, index) : default;
        if (share == 0 || (float)share < _prcMinToDisplay)
        {
            SetText("");
            return;
        }

        // Sine goes to x and cosine to y because the angle runs clockwise from the top. For start
        // 0.25 and share 0.5 the middle is half a turn, straight below the centre. A slice that
        // fills the circle has its label at the centre.
        var (sin, cos) = MathF.SinCos((float)(start + share / 2) * MathF.Tau);
        SetLocalPosition(Math.Abs(share - 1) < 0.0001 ? Vector2.Zero : new Vector2(sin, cos) * Object.Parent!.Rect.Area.Width / 4);
        SetText(inPercent ? (share * 100).ToString("F1", Culture.Device) + "%" : data![index].Value.ToCultureString());
    }
}

/// <summary>An entry of a pie chart's legend, in the colour of its slice; hidden while the slice is empty.</summary>
public sealed class PieChartLegendView : Component
{
    [Authored] private Graphic _legendImage = null!;
    [Authored] private int _index;
    /// <summary>The optional label for the slice's value.</summary>
    [Authored] private Label? _value;

    protected override void OnStarted() => this.GetAbove<PieChartDataContainer>()!.Data.Subscribe(Refresh).AddTo(this);

    private void Refresh(PieChartSerieModel[]? data)
    {
        var slice = data?.FirstOrDefault(slice => slice.Index == _index && slice.Value != 0);
        Object.SetActive(slice != null);
        if (slice == null)
            return;

        _legendImage.Material = slice.Material;
        _value?.Text = slice.Value.ToCultureString();
    }
}
