namespace Engine2D;

/// <summary>The light of a whole scene, by which night falls. Without one it is day, and lamps change nothing.</summary>
public sealed class AmbientLight : Component
{
    private static readonly List<AmbientLight> Shining = [];

    [Authored] private Color _color = Color.White;

    /// <summary>What lit things are multiplied by where no lamp reaches.</summary>
    public Color Color
    {
        get => _color;
        set => _color = value;
    }

    /// <summary>The one that was switched on last.</summary>
    internal static AmbientLight? Current => Shining.Count > 0 ? Shining[^1] : null;

    protected override void OnEnabled() => Shining.Add(this);

    protected override void OnDisabled() => Shining.Remove(this);
}
