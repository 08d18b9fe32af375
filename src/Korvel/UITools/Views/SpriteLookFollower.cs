namespace UITools;

/// <summary>Copies the colour of a world sprite to images, and the scale of a world object to its rectangle.</summary>
public sealed class SpriteLookFollower : Component
{
    [Authored] private SpriteRenderer _sprite = null!;
    [Authored] private SceneObject _scaled = null!;
    [Authored] private Image[] _images = [];
    /// <summary>From 0 to 1: how far the colour is mixed with white, so that dark text on the images stays legible.</summary>
    [Authored] private float _paleness;

    protected override void OnEnabled() => Follow();

    protected override void OnLateUpdate() => Follow();

    private void Follow()
    {
        Rect.LocalScale = _scaled.Transform.LocalScale;
        var color = Color.Lerp(_sprite.Color, Color.White with { A = _sprite.Color.A }, _paleness);
        foreach (var image in _images)
            image.Color = color;
    }
}
