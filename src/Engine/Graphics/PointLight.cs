namespace Engine2D;

/// <summary>
/// A lamp: full brightness up to its inner radius, fading to nothing at the outer one. It is only visible where an
/// <see cref="AmbientLight"/> darkens the scene.
/// </summary>
public sealed class PointLight : Component
{
    internal static readonly List<PointLight> Shining = [];

    [Authored] private Color _color = Color.White;
    [Authored] private float _intensity = 1;
    [Authored] private float _innerRadius;
    [Authored] private float _outerRadius = 1;

    public Color Color
    {
        get => _color;
        set => _color = value;
    }

    public float Intensity
    {
        get => _intensity;
        set => _intensity = value;
    }

    /// <summary>In units, like the outer radius.</summary>
    public float InnerRadius
    {
        get => _innerRadius;
        set => _innerRadius = value;
    }

    public float OuterRadius
    {
        get => _outerRadius;
        set => _outerRadius = value;
    }

    protected override void OnEnabled() => Shining.Add(this);

    protected override void OnDisabled() => Shining.Remove(this);
}
