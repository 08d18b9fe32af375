namespace Engine2D;

/// <summary>Caches a text's preferred size, because layouts ask again whenever anything in the interface changes.</summary>
internal sealed class MeasuredText
{
    private static readonly TextLayout Layout = new();

    private string? _text;
    private TextSettings _settings;
    private Vector2 _size;

    public Vector2 Measure(string text, in TextSettings settings)
    {
        if (text != _text || settings != _settings)
            (_text, _settings, _size) = (text, settings, Layout.Measure(text, settings));
        return _size;
    }
}
