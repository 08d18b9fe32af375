using UITools;

namespace UILineDrawing;

/// <summary>Draws a thick line through points of the interface, at once or animated.</summary>
public sealed class UILineRenderer : Graphic
{
    [Authored] private float _thickness = 10;

    private readonly ReactiveList<Vector2> _drawablePoints = [];

    /// <summary>Continues the line to a point relative to the object.</summary>
    public void AddPoint(Vector2 point) => _drawablePoints.Add(point);

    public void AddScreenPoint(Vector2 screenPoint) => AddPoint(ConvertToLocalPosition(screenPoint));

    public Vector2 ConvertToLocalPosition(Vector2 screenPoint) => Rect.FromWorld(screenPoint);

    /// <summary>Draws a line between the positions of two objects.</summary>
    public void DrawLine(RectTransform a, RectTransform b, float animationDurationSec, int nPoints) =>
        DrawLine(a.Position, b.Position, animationDurationSec, nPoints);

    /// <summary>Draws a line between two screen points; the animation extends it in <paramref name="nPoints"/> steps.</summary>
    public void DrawLine(Vector2 departure, Vector2 arrival, float animationDurationSec, int nPoints)
    {
        var (start, end) = (ConvertToLocalPosition(departure), ConvertToLocalPosition(arrival));
        if (animationDurationSec > 0)
        {
            StartRoutine(Grow(start, end, animationDurationSec, nPoints));
            return;
        }

        AddPoint(start);
        AddPoint(end);
    }

    /// <summary>Also stops a running animation.</summary>
    public void Clear()
    {
        StopRoutines();
        _drawablePoints.Clear();
    }

    public void Refresh() => SetDirty();

    public override bool IsHit(Vector2 localPoint) => false;

    protected override void OnCreated() => _drawablePoints.ReactiveCount.OncePerFrame().Subscribe(_ => Refresh()).AddTo(this);

    protected override void BuildMesh(Mesh mesh)
    {
        Vector2[] points = [.. _drawablePoints];
        mesh.DrawSegments(Color, points, _thickness, fillGaps: true);
    }

    private IEnumerator<Wait> Grow(Vector2 start, Vector2 end, float durationSec, int nPoints)
    {
        var step = (end - start) / nPoints;
        for (var i = 0; i < nPoints; i++)
        {
            AddPoint(start + step * i);
            yield return Wait.Seconds(durationSec / nPoints);
        }

        AddPoint(end);
    }
}
