namespace Tools;

/// <summary>Gives the sprite renderer of its object another sprite.</summary>
public sealed class SpriteSwitcher : Component, ITriggerable
{
    [Authored] private Sprite _newSprite = null!;

    private SpriteRenderer _renderer = null!;

    public void Trigger(SceneObject? source = null) => _renderer.Sprite = _newSprite;

    protected override void OnCreated() => _renderer = this.Get<SpriteRenderer>()!;
}
