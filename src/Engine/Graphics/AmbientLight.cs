namespace Engine2D;

/// <summary>The base light colour of a scene, used for night. Without one the scene is fully lit and lamps have no effect.</summary>
public sealed class AmbientLight : Component
{
    private static readonly List<AmbientLight> Shining = [];

    [Authored] private Color _color = Color.White;

    /// <summary>The colour that lit sprites are multiplied by where no lamp reaches.</summary>
    public Color Color
    {
        get => _color;
        set => _color = value;
    }

    /// <summary>The most recently enabled one.</summary>
    internal static AmbientLight? Current => Shining.Count > 0 ? Shining[^1] : null;

    protected override void OnEnabled() => Shining.Add(this);

    protected override void OnDisabled() => Shining.Remove(this);
}
