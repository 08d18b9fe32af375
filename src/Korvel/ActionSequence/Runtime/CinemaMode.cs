using Tools;
using UITools;

namespace ActionSequence;

/// <summary>The dark bars above and below the picture while a scene is played.</summary>
[AssetPath("Singletons/CinemaMode")]
public sealed class CinemaMode : SingletonFromAsset<CinemaMode>
{
    [Authored] private ScaleAnimator _top = null!;
    [Authored] private ScaleAnimator _bottom = null!;

    /// <summary>Shows the bars, and gives one value when they are there.</summary>
    public Observable<Unit> On()
    {
        foreach (var bar in (ReadOnlySpan<ScaleAnimator>)[_top, _bottom])
        {
            bar.Kill();
            bar.Animate();
        }

        return After.Seconds(_top.ShowDuration);
    }

    /// <summary>Hides the bars, and gives one value when they are gone.</summary>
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
