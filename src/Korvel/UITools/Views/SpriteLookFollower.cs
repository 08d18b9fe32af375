namespace UITools;

/// <summary>Gives images the colour of a sprite of the world, and its rectangle the scale of an object there.</summary>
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
