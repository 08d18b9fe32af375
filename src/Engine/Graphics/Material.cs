namespace Engine2D;

/// <summary>How something is coloured beyond its sprite: named colours that a shared asset keeps, and whether lights touch it.</summary>
public sealed class Material : DataAsset
{
    [Authored] private Dictionary<string, Color> _colors = [];
    [Authored] private bool _lit = true;

    public bool IsLit => _lit;

    /// <summary>A colour by its name, such as "_Color2"; white when the material has none of that name.</summary>
    public Color GetColor(string name) => _colors.GetValueOrDefault(name, Color.White);

    public void SetColor(string name, Color color) => _colors[name] = color;
}
