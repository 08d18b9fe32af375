using System.Globalization;
using Localization;
using TextTools;
using Tools;
using UITools;

namespace Minigames;

// Views of the running round.

public sealed class ScoreTextView : BasicText
{
    [Authored] private GameScoreVariable _score = null!;
    [Authored] private bool _onlyShowNumber;
    [Authored] private GameText _scoreText = new();

    protected override void OnEnabled() => _score.Score
        .Select(static score => score.ToString(CultureInfo.InvariantCulture))
        .Subscribe(score => SetText(_onlyShowNumber ? score : _scoreText.ToString().Replace("#VALUE", score)))
        .AddToEnabled(this);
}

public sealed class ComboMultiplierTextView : BasicText
{
    [Authored] private GameComboVariable _combo = null!;
    [Authored] private GameColor _maxColor = null!;

    // Cached, because the combo also drops in idle frames, which must not allocate.
    private readonly Dictionary<int, string> _texts = new() { [0] = "" };

    protected override void OnEnabled() => _combo.CurrentCombo.Subscribe(Show).AddToEnabled(this);

    private void Show(int combo)
    {
        SetText(_texts.TryGetValue(combo, out var text) ? text : _texts[combo] = $"x{combo}");
        SetColor(_combo.IsMax() ? _maxColor.Color : DefaultColor);
    }
}

public sealed class CurrentStepTextView : BasicText
{
    [Authored] private IntReactiveVariable _currentStep = null!;

    protected override void OnEnabled() => _currentStep.Property.Subscribe(step => SetText(step.ToString(CultureInfo.InvariantCulture))).AddToEnabled(this);
}

public sealed class GameRemainingTimeTextView : BasicText
{
    [Authored] private GameTimeLimitData _timeLimit = null!;
    [Authored] private GameClock _clock = null!;

    protected override void OnStarted()
    {
        // Formatted in advance, so that the running clock allocates nothing.
        var texts = Enumerable.Range(0, (int)_timeLimit.TimeLimitSeconds + 1).Select(static seconds => TimeSpan.FromSeconds(seconds).ToLocalizedString()).ToArray();
        _clock.ElapsedTimeMsProperty.Subscribe(ms => SetText(texts[(int)Math.Max(0, (_timeLimit.TimeLimitMiliSeconds - ms) / 1000)])).AddTo(this);
    }
}

/// <summary>Colours and pulses the label on its object during the low-time warning.</summary>
public sealed class GameRemainingTimeStyleView : BasicText
{
    [Authored] private GameClock _clock = null!;
    [Authored] private GameTimeLimitData _timeLimit = null!;
    [Authored] private GameColor _limitColor = null!;

    protected override void OnEnabled() => _timeLimit.IsShortOn(_clock).Subscribe(Show).AddToEnabled(this);

    private void Show(bool isShort)
    {
        var pulse = this.Get<ContinuousScaleAnimator>()!;
        SetColor(isShort ? _limitColor.Color : DefaultColor);
        pulse.StopAnimation();
        Rect.LocalScale = Vector2.One;
        if (isShort)
            pulse.StartAnimation();
    }
}

/// <summary>One life: the first among its siblings is the last to be lost.</summary>
public sealed class MinigameHeartView : Component
{
    private const float DelayPerHeartSec = 0.2f;

    [Authored] private GameLifeNumberData _totalLife = null!;
    [Authored] private GameLife _remainingLife = null!;
    [Authored] private MinigameEvents _events = null!;

    private ScaleAnimator _scaleAnimator = null!;
    private bool _isShown;

    private int Number => Object.SiblingIndex + 1;

    protected override void OnCreated()
    {
        _scaleAnimator = this.Get<ScaleAnimator>()!;
        if (Number > _totalLife.Value)
        {
            Object.SetActive(false);
            return;
        }

        _events.GameStateProperty.Subscribe(Follow).AddTo(this);
        _remainingLife.Property.Skip(1).Subscribe(Follow).AddTo(this);
    }

    private void Follow(GameState state)
    {
        if (state == GameState.Init)
            Appear((Number - 1) * DelayPerHeartSec);
        else if (state == GameState.NotStarted)
            Object.SetActive(_isShown = false);
    }

    private void Follow(int lives)
    {
        // Losing the last life has already ended the game.
        if (_events.CurrentState is not (GameState.Started or GameState.GameOver) || lives >= Number == _isShown)
            return;

        if (_isShown)
            Vanish();
        else
            Appear(0);
    }

    private void Appear(float delay)
    {
        Object.SetActive(_isShown = true);
        _scaleAnimator.Kill();
        _scaleAnimator.Animate(delay: delay);
    }

    private void Vanish()
    {
        _isShown = false;
        _scaleAnimator.Kill();
        _scaleAnimator.ReverseAnimate(() => Object.SetActive(false));
    }
}

public sealed class ScreenShakerOnWrongAnswer : MinigameComponent
{
    protected override void OnStarted() => _events.OnFail.Subscribe(_ => this.Get<ShakingAnimator>()!.Animate()).AddTo(this);
}
