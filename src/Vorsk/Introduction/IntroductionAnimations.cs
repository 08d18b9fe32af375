/*
 * Plays two scale animations of the introduction, in which a growing figure seems to approach and
 * a shrinking one to leave. Each component builds one sequence in OnStarted and ties it to its own
 * lifetime. The arrival also drives the walking state and the step sounds through Walk, and ends
 * by advancing the introduction; the departure only plays its hops.
 */
using Tools;
using Tools2D;

/// <summary>Lets Pombel walk in from afar, with the sound of his steps, before he says who he is.</summary>
public sealed class IntroductionPombelStartAnimationView : Component
{
    private const double WaitDuration = 1, WalkDurationSec = 4, StepSoundRepeatRate = 0.4, WaitBeforeNextStep = 1;
    private const float InitScale = 0.5f;
    private const Easing ScaleEase = Easing.InQuad;

    [Authored] private GroundData _groudType = null!;
    [Authored] private RectTransform _scalableTransform = null!;
    [Authored] private IntroductionDataContainer _dataContainer = null!;
    [Authored] private AudioSource _audioSource = null!;

    /// <summary>
    /// Holds the running step timer. Assigning a new value disposes the previous one, so null
    /// silences the steps.
    /// </summary>
    private readonly SerialDisposable _steps = new();
    private DirectionDataContainer _directionData = null!;

    protected override void OnStarted()
    {
        // Ends the step timer with the component, even if the sequence is cut short before
        // Walk(false).
        _steps.AddTo(this);
        _directionData = this.Get<DirectionDataContainer>()!;
        _audioSource.Clip = _groudType.StepSound;
        _audioSource.Volume = _groudType.StepVolume;
        // The steps run in order: the scale drops to 0.5 at once, then 1 second of waiting, 4 of
        // walking and 1 of standing pass before the next step of the introduction.
        new Sequence()
            .Append(_scalableTransform.ScaleTo(InitScale, 0))
            .Wait(WaitDuration)
            .Call(() => Walk(true))
            .Append(_scalableTransform.ScaleTo(1, WalkDurationSec))
            .Call(() => Walk(false))
            .Wait(WaitBeforeNextStep)
            .Call(_dataContainer.GoToNextStep)
            .Ease(ScaleEase)
            .AddTo(this);
    }

    private void Walk(bool walks)
    {
        _directionData.SetIsMoving(walks);
        _steps.Disposable = walks
            ? Observable.Timer(TimeSpan.Zero, TimeSpan.FromSeconds(StepSoundRepeatRate)).Subscribe(_ => _audioSource.Play())
            : null;
    }
}

/// <summary>Animates the player's character hopping away at the end of the introduction.</summary>
public sealed class IntroductionEndingAnimationView : Component
{
    [Authored] private RectTransform _characterImage = null!;
    [Authored] private GameSound _animationSound = null!;
    [Authored] private Easing _easing = Easing.OutBounce;
    /// <summary>Seconds.</summary>
    [Authored] private float _stepDuration = 0.5f;
    /// <summary>
    /// One hop for each entry, so four entries of 0.5 seconds last 2 seconds. The values must fall
    /// for the figure to recede.
    /// </summary>
    [Authored] private float[] _targetScales = [0.8f, 0.55f, 0.3f, 0.15f];

    protected override void OnStarted()
    {
        var source = this.Get<AudioSource>()!;
        var hops = new Sequence();
        foreach (var scale in _targetScales)
            hops.Call(() => source.PlayGameSound(_animationSound, stopCurrent: true)).Append(_characterImage.ScaleTo(scale, _stepDuration).Ease(_easing));
        hops.AddTo(this);
    }
}
