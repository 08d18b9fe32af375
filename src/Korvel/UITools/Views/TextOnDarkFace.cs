namespace UITools;

/// <summary>Lets a text turn light as long as the image on its own object is dark, such as that of a wrong answer.</summary>
public sealed class TextOnDarkFace : Component
{
    [Authored] private Label _text = null!;
    [Authored] private Color _light = Color.White;

    private Image _face = null!;
    private Color? _usual;

    protected override void OnCreated() => _face = this.Get<Image>()!;

    protected override void OnLateUpdate()
    {
        if (IsDark(_face.Color) == _usual.HasValue)
            return;

        if (_usual is { } usual)
            (_text.Color, _usual) = (usual, null);
        else
            (_usual, _text.Color) = (_text.Color, _light);
    }

    /// <summary>As bright as the eye takes it: green more than red, and red more than blue.</summary>
    private static bool IsDark(Color color) => 0.3f * color.R + 0.59f * color.G + 0.11f * color.B < 127;
}
