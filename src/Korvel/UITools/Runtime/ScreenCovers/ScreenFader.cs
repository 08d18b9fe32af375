using Tools;

namespace UITools;

/// <summary>Darkens the whole screen while something changes behind it. A caller that fades out must also fade in again.</summary>
[AssetPath("Singletons/ScreenFader")]
public sealed class ScreenFader : SingletonFromAsset<ScreenFader>
{
    [Authored] private FadeAnimator _fadeAnimator = null!;

    public float FadeOutDuration => _fadeAnimator.ShowDuration;

    public float FadeInDuration => _fadeAnimator.HideDuration;

    /// <summary>Fades to black, in the configured time or in <paramref name="overrideDuration"/> seconds.</summary>
    public void FadeOut(float overrideDuration = -1) => _fadeAnimator.Animate(null, 0, overrideDuration);

    /// <summary>Makes the screen visible again.</summary>
    public void FadeIn(float overrideDuration = -1) => _fadeAnimator.ReverseAnimate(null, 0, overrideDuration);

    /// <summary>The routine ends when the fade-in starts.</summary>
    public IEnumerator<Wait> FadeOutAndFadeIn()
    {
        FadeOut();
        yield return Wait.Seconds(FadeOutDuration);
        FadeIn();
    }
}
