using Tools;

namespace UITools;

/// <summary>Shows a random sprite each time it is enabled.</summary>
public sealed class RandomImageSetterOnEnable : BasicImage
{
    [Authored] private Sprite[] _sprites = [];

    protected override void OnEnabled() => SetSprite(_sprites.PickOneRandomElement());
}
