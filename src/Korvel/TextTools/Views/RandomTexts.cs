/*
 * Both components pick a text at a fixed interval that starts in OnStarted, so the first pick
 * comes only after one full period. One types it through the TextTyper on its object, the other
 * sets it on the label at once.
 */
using Tools;

namespace TextTools;

/// <summary>Types one of its texts from time to time.</summary>
public sealed class RandomTextTyper : Component
{
    [Authored] private float _timePeriodSec = 5;
    [Authored] private float _typerSpeedMultiplier = 1;
    [Authored] private string[] _possibleTexts = [];

    private TextTyper _typer = null!;

    /// <summary>
    /// Type starts over, so a text that is still being typed is replaced.
    /// </summary>
    public void TypeRandomText() => _typer.Type(_possibleTexts.PickOneRandomElement(), speedMultiplier: _typerSpeedMultiplier);

    protected override void OnCreated() => _typer = this.Get<TextTyper>()!;

    protected override void OnStarted() =>
        Observable.Interval(TimeSpan.FromSeconds(_timePeriodSec)).Subscribe(_ => TypeRandomText()).AddTo(this);
}

/// <summary>Shows another one of its texts from time to time.</summary>
public sealed class RandomTextSetter : BasicText
{
    [Authored] private float _timePeriodSec = 5;
    [Authored] private string[] _possibleTexts = [];

    protected override void OnStarted() => Observable.Interval(TimeSpan.FromSeconds(_timePeriodSec))
        .Subscribe(_ => SetText(_possibleTexts.PickOneRandomElement() ?? ""))
        .AddTo(this);
}
