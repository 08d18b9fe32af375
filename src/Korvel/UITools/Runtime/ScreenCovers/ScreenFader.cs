using Tools;

namespace UITools;

/// <summary>Darkens the whole screen while something changes behind it. Whoever fades out must fade in again.</summary>
[AssetPath("Singletons/ScreenFader")]
public sealed class ScreenFader : SingletonFromAsset<ScreenFader>
{
    [Authored] private FadeAnimator _fadeAnimator = null!;

    public float FadeOutDuration => _fadeAnimator.ShowDuration;

    public float FadeInDuration => _fadeAnimator.HideDuration;

    /// <summary>Makes the screen dark, in the configured time or in so many seconds.</summary>
    public void FadeOut(float overrideDuration = -1) => _fadeAnimator.Animate(null, 0, overrideDuration);

    /// <summary>Makes the screen visible again.</summary>
    public void FadeIn(float overrideDuration = -1) => _fadeAnimator.ReverseAnimate(null, 0, overrideDuration);

    /// <summary>Ends when the screen begins to be visible again.</summary>
    public IEnumerator<Wait> FadeOutAndFadeIn()
    {
        FadeOut();
        yield return Wait.Seconds(FadeOutDuration);
        FadeIn();
    }
}
