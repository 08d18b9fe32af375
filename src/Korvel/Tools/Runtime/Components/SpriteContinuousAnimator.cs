/*
 * Runs a routine while the component is enabled that shows the sprites in turn and starts over
 * after the last.
 */
namespace Tools;

/// <summary>Cycles through sprites in a loop.</summary>
public sealed class SpriteContinuousAnimator : Component
{
    [Authored] private Sprite[] _sprites = [];

    /// <summary>Sprites per second.</summary>
    [Authored] private float _animationSpeed = 7;

    private SpriteRenderer _renderer = null!;
    private int _n;

    public void StartAnimation() => StartRoutine(Animate());

    public void StopAnimation() => StopRoutines();

    /// <summary>
    /// The count is taken once here, and Animate wraps its index by it: 3 sprites give 0, 1, 2, 0.
    /// </summary>
    protected override void OnCreated() => (_renderer, _n) = (this.Get<SpriteRenderer>()!, _sprites.Length);

    protected override void OnEnabled() => StartAnimation();

    protected override void OnDisabled() => StopAnimation();

    private IEnumerator<Wait> Animate()
    {
        for (var index = 0; ; index = (index + 1) % _n)
        {
            _renderer.Sprite = _sprites[index];
            // The default speed of 7 holds each sprite for about 0.14 seconds.
            yield return Wait.Seconds(1 / _animationSpeed);
        }
    }
}
