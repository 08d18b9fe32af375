/// <summary>Plays the battle intro: the screen flashes twice, closes from the middle, then both opponents appear.</summary>
public sealed class BattleStartAnimator : Component
{
    /// <summary>
    /// A fade cycle is one fade in and one fade out of this length each, so two cycles take 1.6
    /// seconds and the whole intro 2.6.
    /// </summary>
    private const float FadeCycleDurationSec = 0.4f, ScaleTransitionDurationSec = 1;
    private const int FadeCyclesCount = 2;

    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private RectTransform _fadeImageTransform = null!;
    [Authored] private SceneObject _vsScreenContainer = null!;

    private Sequence? _sequence;

    protected override void OnEnabled()
    {
        // Restores the starting look, since an intro that was cut short can leave the image partly
        // scaled or visible.
        _canvasGroup.Alpha = 0;
        _fadeImageTransform.LocalScale = Vector2.One;
        _sequence = new Sequence();
        for (var i = 0; i < FadeCyclesCount; i++)
            _sequence.Append(_canvasGroup.FadeTo(1, FadeCycleDurationSec)).Append(_canvasGroup.FadeTo(0, FadeCycleDurationSec));
        // The call runs after the last flash, when the image is transparent, so its switch to zero
        // width isn't seen.
        _sequence
            .Call(CloseFromTheMiddle)
            .Append(_fadeImageTransform.ScaleXTo(1, ScaleTransitionDurationSec).From(0))
            .OnCompleted(() => _vsScreenContainer.SetActive(true));
    }

    protected override void OnDisabled()
    {
        // Stops the sequence so that its completion can't show the versus screen after this is
        // disabled.
        _sequence?.Kill();
        _vsScreenContainer.SetActive(false);
    }

    private void CloseFromTheMiddle()
    {
        // At zero width the opaque image covers nothing; the scaling that follows then widens it
        // to full width.
        _fadeImageTransform.LocalScale = new Vector2(0, 1);
        _canvasGroup.Alpha = 1;
    }
}
