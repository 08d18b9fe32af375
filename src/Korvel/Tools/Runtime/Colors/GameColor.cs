namespace Tools;

/// <summary>One named colour of the interface, so that everything that uses it changes together.</summary>
public sealed class GameColor : DataAsset
{
    [Authored] private Color _color;

    public Color Color => _color;
}
