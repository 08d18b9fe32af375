using Tools;

namespace UITools;

/// <summary>Shows the sprite that the nearest container holds, and nothing while there is none.</summary>
public sealed class ReactiveSpriteImageView : BasicImage
{
    protected override void OnStarted() => this.ListenAbove<Sprite>().Subscribe(Show).AddTo(this);

    private void Show(Sprite? sprite)
    {
        SetSprite(sprite);
        SetEnable(sprite != null);
    }
}
