/*
 * Labels that mirror the state of a round: score, combo, step and remaining time. They subscribe
 * to reactive values and rewrite their text or colour when a value arrives. Most subscriptions are
 * tied to the enabled period and are made again on the next enabling. The remaining-time text
 * instead subscribes once at start, after preparing its strings, while a separate view styles the
 * time label.
 */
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
        // A miss builds the text, stores it and passes it on in one expression: 3 gives "x3" the
        // first time and the stored string later. The preset entry for 0 leaves the label empty
        // instead of showing "x0".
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
        // The index is the number of whole seconds left: with a 60 s limit and 12,500 ms elapsed,
        // 47,500 / 1000 ends up as 47. At the start it equals the full limit, hence the + 1 in the
        // array size. Max keeps it at 0 once the clock runs past the limit.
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
        // The scale is reset after the stop, because a pulse interrupted midway could leave the
        // label at an in-between size.
        Rect.LocalScale = Vector2.One;
        if (isShort)
            pulse.StartAnimation();
    }
}
