namespace UITools;

/// <summary>Copies the colour of a world sprite to images, and the scale of a world object to its rectangle.</summary>
public sealed class SpriteLookFollower : Component
{
    [Authored] private SpriteRenderer _sprite = null!;
    [Authored] private SceneObject _scaled = null!;
    [Authored] private Image[] _images = [];

    protected override void OnEnabled() => Follow();

    protected override void OnLateUpdate() => Follow();

    private void Follow()
    {
        Rect.LocalScale = _scaled.Transform.LocalScale;
        foreach (var image in _images)
            image.Color = _sprite.Color;
    }
}
