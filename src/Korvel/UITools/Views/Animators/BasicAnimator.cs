namespace UITools;

/// <summary>Plays a short interface animation on request, even while the game is paused.</summary>
public abstract class BasicAnimator : Component
{
    private readonly List<Sequence> _running = [];

    /// <summary>Seconds.</summary>
    public abstract float DefaultDuration { get; }

    /// <param name="overrideDuration">Seconds in place of its own duration, unless negative.</param>
    public abstract Sequence Animate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1);

    /// <summary>Stops its running animations in their current state.</summary>
    public void Kill()
    {
        foreach (var sequence in _running)
            sequence.Kill();
        _running.Clear();
    }

    /// <summary>Begins a sequence that <see cref="Kill"/> stops.</summary>
    protected Sequence StartSequence()
    {
        _running.RemoveAll(static sequence => !sequence.IsRunning);
        var sequence = new Sequence();
        sequence.Unscaled().AddTo(this);
        _running.Add(sequence);
        return sequence;
    }

    protected static float Duration(float overrideDuration, float own) => overrideDuration >= 0 ? overrideDuration : own;
}

/// <summary>An animation that shows something and can be played the other way to hide it.</summary>
public abstract class BasicReversedAnimator : BasicAnimator
{
    public abstract float ReverseDuration { get; }

    public abstract Sequence ReverseAnimate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1);
}
