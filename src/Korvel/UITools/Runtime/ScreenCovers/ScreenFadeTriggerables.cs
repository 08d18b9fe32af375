/*
 * Triggers for the shared ScreenFader: two start a single fade, and the third runs a routine that
 * fades out, waits and fades in again.
 */
using Tools;

namespace UITools;

public sealed class ScreenFadeOutTriggerable : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => ScreenFader.Instance.FadeOut();
}

public sealed class ScreenFadeInTriggerable : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => ScreenFader.Instance.FadeIn();
}

/// <summary>Keeps the screen dark for a while. Cancelling leaves the fade in its current state.</summary>
public sealed class ScreenFaderTriggerable : Component, ITriggerable
{
    /// <summary>Seconds of darkness, without the fades.</summary>
    [Authored] private float _duration;

    private bool _isFading;

    public void Trigger(SceneObject? source = null)
    {
        if (!_isFading)
            StartRoutine(Fade());
    }

    /// <summary>
    /// True while the routine runs, when Trigger would be ignored.
    /// </summary>
    public bool HasNoEffect() => _isFading;

    public void Cancel() => StopRoutines();

    private IEnumerator<Wait> Fade()
    {
        _isFading = true;
        try
        {
            ScreenFader.Instance.FadeOut();
            // The wait starts together with the fade-out and so includes it: with a fade-out of
            // 0.5 and a duration of 2, the fade-in begins after 2.5 seconds.
            yield return Wait.Seconds(ScreenFader.Instance.FadeOutDuration + _duration);
            ScreenFader.Instance.FadeIn();
        }
        finally
        {
            _isFading = false;
        }
    }
}
