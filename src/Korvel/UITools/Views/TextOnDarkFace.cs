namespace UITools;

/// <summary>Makes a text light while the image on its object is dark, for example on a wrong answer.</summary>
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

    /// <summary>Uses perceived brightness, which weights green over red over blue.</summary>
    private static bool IsDark(Color color) => 0.3f * color.R + 0.59f * color.G + 0.11f * color.B < 127;
}
