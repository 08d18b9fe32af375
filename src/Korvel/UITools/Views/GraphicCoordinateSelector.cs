using Tools;

namespace UITools;

/// <summary>Lets the player choose a point of its rectangle, such as a shade in a field of colours.</summary>
public sealed class GraphicCoordinateSelector : Component, IPointerDown, IPointerMove, IDrag, IPointerUp, IPointerClick
{
    private readonly ReactiveValue<Vector2> _relativePosition = new();
    private bool _isDown;

    /// <summary>From (0, 0) at the lower left to (1, 1).</summary>
    public ReadOnlyReactiveValue<Vector2> RelativePosition => _relativePosition;

    public void SetRelativePosition(Vector2 position) => _relativePosition.Value = position;

    public void SetRelativePosition(float x, float y) => SetRelativePosition(new Vector2(x, y));

    public void OnPointerDown(PointerEvent pointer)
    {
        _isDown = true;
        Follow(pointer);
    }

    public void OnPointerMove(PointerEvent pointer)
    {
        if (_isDown)
            Follow(pointer);
    }

    /// <summary>Clamps to the edge when the pointer leaves the graphic.</summary>
    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    public void OnPointerUp(PointerEvent pointer) => _isDown = false;

    public void OnPointerClick(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer) => SetRelativePosition(Rect.GetLocalPosition(pointer, relative: true));
}
