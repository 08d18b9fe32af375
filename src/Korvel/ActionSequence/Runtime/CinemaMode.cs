using Tools;
using UITools;

namespace ActionSequence;

/// <summary>The black bars at the top and bottom of the screen during a sequence.</summary>
[AssetPath("Singletons/CinemaMode")]
public sealed class CinemaMode : SingletonFromAsset<CinemaMode>
{
    [Authored] private ScaleAnimator _top = null!;
    [Authored] private ScaleAnimator _bottom = null!;

    /// <summary>Shows the bars, and emits once when the animation ends.</summary>
    public Observable<Unit> On()
    {
        foreach (var bar in (ReadOnlySpan<ScaleAnimator>)[_top, _bottom])
        {
            bar.Kill();
            bar.Animate();
        }

        return After.Seconds(_top.ShowDuration);
    }

    /// <summary>Hides the bars, and emits once when the animation ends.</summary>
    public Observable<Unit> Off()
    {
        foreach (var bar in (ReadOnlySpan<ScaleAnimator>)[_top, _bottom])
        {
            bar.Kill();
            bar.ReverseAnimate();
        }

        return After.Seconds(_top.HideDuration);
    }
}
