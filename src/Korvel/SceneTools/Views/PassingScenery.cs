namespace SceneTools;

/// <summary>Scrolls its children to the left, wrapping them round to the right.</summary>
public sealed class PassingScenery : Component
{
    /// <summary>Positions snap to this step, to keep the art on its pixel grid.</summary>
    private const float Dot = 4;

    [Authored] private float _speed = 240;

    /// <summary>The distance after which the scenery repeats.</summary>
    [Authored] private float _length = 1920;

    /// <summary>How far beyond the left edge an object is out of sight.</summary>
    [Authored] private float _widest = 640;

    private double _way;

    protected override void OnUpdate()
    {
        _way += Time.UnscaledDelta * _speed;
        var step = MathF.Floor((float)_way / Dot) * Dot;
        _way -= step;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var rect = Object.Children[i].Rect;
            var place = rect.AnchoredPosition;
            place.X -= step;
            if (place.X <= -_widest)
                place.X += _length;
            rect.AnchoredPosition = place;
        }
    }
}
