namespace UITools;

/// <summary>Plays an animation on the image of its object, in a loop.</summary>
public sealed class AnimatedImage : Component
{
    [Authored] private Sprite[] _sprites = [];
    [Authored] private float _perSecond = 10;

    private Image _image = null!;

    protected override void OnCreated() => _image = this.Get<Image>()!;

    protected override void OnUpdate() => _image.Sprite = _sprites[(int)(Time.Unscaled * _perSecond) % _sprites.Length];
}
