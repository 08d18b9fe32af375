using InputSystemTools;
using Tools;

namespace UILineDrawing;

/// <summary>Lets the player draw with the pointer, inside the container of the pool on its object.</summary>
public sealed class UILineDrawer : Component
{
    /// <summary>The minimum pointer movement, in screen pixels, for a new point.</summary>
    [Authored] private float _drawThresholdDistance = 0.1f;

    private readonly Subject<int> _lineDrawn = new();

    /// <summary>The stroke that is being drawn.</summary>
    private UILineRenderer? _lineRenderer;
    private bool _penIsDown;
    private Vector2 _penPosition;
    private Vector2 _lastDrawPenPosition;
    private UILineRendererPoolHandler? _pool;

    /// <summary>Announces each finished line with the number of lines since the last <see cref="Clear"/>.</summary>
    public Observable<int> LineDrawn => _lineDrawn;

    private UILineRendererPoolHandler Pool => _pool ??= this.Get<UILineRendererPoolHandler>()!;

    public void PutPenDown() => _penIsDown = true;

    public void PutPenUp() => _penIsDown = false;

    public bool IsInsideDrawArea(Vector2 screenPoint) => Pool.GetContainer().Rect.IsScreenPointInside(screenPoint);

    public void Clear()
    {
        PutPenUp();
        _lineRenderer = null;
        Pool.ReleaseActiveElements();
    }

    protected override void OnUpdate()
    {
        if (InputUtils.IsTouchDown())
            PutPenDown();
        if (!_penIsDown)
            return;

        _penPosition = InputUtils.GetMouseUIPosition();
        if (InputUtils.IsTouchUp() || !IsInsideDrawArea(_penPosition))
            PutPenUp();
    }

    protected override void OnLateUpdate()
    {
        if (!_penIsDown)
            FinishLine();
        else if (Vector2.Distance(_penPosition, _lastDrawPenPosition) > _drawThresholdDistance)
        {
            _lineRenderer ??= Pool.Get();
            AddPoint();
        }
    }

    protected override void OnDisabled()
    {
        PutPenUp();
        _lineRenderer = null;
    }

    private void FinishLine()
    {
        if (_lineRenderer == null)
            return;

        AddPoint();
        _lineRenderer = null;
        _lineDrawn.OnNext(Pool.GetContainer().GetAllBelow<UILineRenderer>().Count);
    }

    private void AddPoint()
    {
        _lineRenderer!.AddScreenPoint(_penPosition);
        _lastDrawPenPosition = _penPosition;
    }
}
