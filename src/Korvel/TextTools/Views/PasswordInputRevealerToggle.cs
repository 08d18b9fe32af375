using UITools;

namespace TextTools;

/// <summary>Reveals or masks the typed password. Its image must not be the toggle's own graphic.</summary>
public sealed class PasswordInputRevealerToggle : BasicToggle
{
    [Authored] private Sprite _revealImage = null!;
    [Authored] private Sprite _hideImage = null!;
    [Authored] private TextField _inputField = null!;

    private Image _image = null!;

    protected override void OnValueChanged(bool isEnabled)
    {
        _inputField.IsMasked = !isEnabled;
        _image.Sprite = isEnabled ? _revealImage : _hideImage;
    }

    protected override void OnCreated()
    {
        _image = this.Get<Image>()!;
        base.OnCreated();
    }

    protected override void OnEnabled()
    {
        SetIsOnSafe(false);
        _inputField.IsMasked = true;
    }
}
