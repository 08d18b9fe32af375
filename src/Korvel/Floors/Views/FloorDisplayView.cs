/*
 * Turns each number received from above into sprites through the mapping data. One sprite goes to
 * the single renderer and more go to the pair, with the unused display hidden.
 */
using Tools;

namespace Floors;

/// <summary>Shows the number in the parent <see cref="ReactiveIntDataContainer"/> with one or two sprites.</summary>
public sealed class FloorDisplayView : Component
{
    [Authored] private NumbersAndSpriteMappingData _mappingData = null!;
    [Authored] private SpriteRenderer _oneDigit = null!;
    [Authored] private SceneObject _twoDigitsContainer = null!;
    [Authored] private SpriteRenderer _twoDigitFirst = null!;
    [Authored] private SpriteRenderer _twoDigitSecond = null!;

    public void RefreshView(int floor)
    {
        var sprites = _mappingData.GetSprites(floor);
        // The layout follows the number of sprites, not the value: 1 sprite selects the single
        // renderer, 2 select the container.
        ShowTwoNumbers(sprites.Count > 1);
        if (sprites.Count == 1)
            _oneDigit.Sprite = sprites[0];
        else
            (_twoDigitFirst.Sprite, _twoDigitSecond.Sprite) = (sprites[0], sprites[1]);
    }

    public void ShowTwoNumbers(bool show)
    {
        // The pair is switched as a whole object, the single digit through its renderer alone, so
        // its object stays active.
        _twoDigitsContainer.SetActive(show);
        _oneDigit.Enabled = !show;
    }

    protected override void OnStarted() => this.ListenAbove<int>().Subscribe(RefreshView).AddTo(this);
}
