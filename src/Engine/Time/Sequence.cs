/*
 * Keeps a list of steps with start and end times and moves a playhead over it. Append, Join, Wait
 * and Call build the list until the first update closes it; from then on Show compares the last
 * position with the new one and passes that stretch to each step, forwards or backwards. Child
 * tweens get their time only from here, through MoveTo and Rewind.
 */
namespace Engine2D;

/// <summary>
/// Tweens, pauses and callbacks in sequence or in parallel, played as one tween. It ends when all its tweens' targets are
/// destroyed, and runs unscaled if any of its tweens does.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly record struct Step(double Start, double End, Tween? Tween, Action? Call);

    /// <summary>
    /// Lies before 0, so that a callback at time 0 counts as crossed in the first update.
    /// </summary>
    private const double BeforeStart = -1;

    private readonly List<Step> _steps = [];
    private double _lastStart;
    private double _position = BeforeStart;
    private bool _isClosed;

    public Sequence() : base(Easing.Linear) { }

    internal override bool IsTargetGone
    {
        get
        {
            // Without any tween, as with callbacks alone, this stays false and the sequence plays
            // on.
            var isAnyGone = false;
            foreach (var step in _steps)
            {
                if (step.Tween is { IsTargetGone: false })
                    return false;
                isAnyGone |= step.Tween != null;
            }

            return isAnyGone;
        }
    }

    /// <summary>Plays the tween after everything before.</summary>
    public Sequence Append(Tween tween) => Add(Duration, tween);

    /// <summary>Plays the tween together with the step before.</summary>
    public Sequence Join(Tween tween) => Add(_lastStart, tween);

    public Sequence Wait(double seconds)
    {
        // A Join after a pause starts together with the pause. Append 0.5, Join 0.8, Wait 0.2 and
        // Call put the callback at 1.0.
        _lastStart = Duration;
        Duration += seconds;
        return this;
    }

    public Sequence Call(Action action)
    {
        Add(new Step(Duration, Duration, null, action));
        return this;
    }

    private protected override void Begin() => _isClosed = true;

    private protected override void Show(double share)
    {
        var from = _position;
        var to = share * Duration;
        _position = to;
        if (to >= from)
            for (var i = 0; i < _steps.Count && !IsInterrupted; i++)
                GoForward(_steps[i], from, to);
        else
            for (var i = _steps.Count - 1; i >= 0 && !IsInterrupted; i--)
                GoBack(_steps[i], from, to);
    }

    private protected override void ShowStart()
    {
        _position = BeforeStart;
        // Goes backwards so that, where several tweens move the same value, the earliest restores
        // its start last.
        for (var i = _steps.Count - 1; i >= 0; i--)
            _steps[i].Tween?.Rewind();
    }

    private static void GoForward(in Step step, double from, double to)
    {
        // Skips steps not yet reached or already finished. A callback at 1.0 runs on the way from
        // 0.9 to 1.0, but not again from 1.0 to 1.1.
        if (step.Start > to + Tolerance || step.End < from + Tolerance)
            return;

        if (step.Tween != null)
            step.Tween.MoveTo(Math.Min(to, step.End) - step.Start);
        else if (step.Start > from + Tolerance)
            Guard(step.Call!);
    }

    private static void GoBack(in Step step, double from, double to)
    {
        if (step.Start > from + Tolerance || step.End < to - Tolerance)
            return;

        // A step from 0.5 to 0.8 gets 0.1 when moving back to 0.6, and -0.2 at 0.3, which makes
        // MoveTo rewind it.
        if (step.Tween != null)
            step.Tween.MoveTo(Math.Min(to, step.End) - step.Start);
        else if (step.Start < from - Tolerance)
            Guard(step.Call!);
    }

    private Sequence Add(double start, Tween tween)
    {
        // Rejects endless tweens, whose infinite length would leave no end time for later steps.
        tween.BecomePart();
        if (tween.IsUnscaled)
            Unscaled();
        Add(new Step(start, start + tween.Length, tween, null));
        return this;
    }

    private void Add(Step step)
    {
        if (_isClosed)
            throw new InvalidOperationException("The sequence is playing already: add all steps when it is made.");

        _steps.Add(step);
        _lastStart = step.Start;
        Duration = Math.Max(Duration, step.End);
    }
}
