namespace Engine2D;

/// <summary>
/// Animates a value over time, once a frame after the update steps. It starts automatically, and options are chained before that:
/// <c>Rect.MoveAnchoredTo(place, 0.3).Ease(Easing.OutQuint).Delay(0.5)</c>. A second tween on the same target does not stop the
/// first. It ends when its target, or the component it is tied to, is destroyed.
/// </summary>
public abstract class Tween : IDisposable
{
    private const int Endless = 0;

    /// <summary>Keeps rounding from making anything a frame late.</summary>
    private protected const double Tolerance = 1e-6;

    private static readonly List<Tween> Running = [];

    private Easing _easing;
    private double _delay;
    private int _passes = 1;
    private bool _goesBackAndForth;
    private object? _target;
    private Component? _owner;
    private Action? _onCompleted;
    private ReplaySubject<Unit>? _completed;

    private double _clock;
    private double _time;
    private int _pass;
    private bool _hasBegun;
    private bool _isUnderWay;
    private bool _isCompleted;
    private bool _isKilled;
    private bool _isPartOfSequence;
    private bool _isMoving;
    private bool _startsAnew;

    private protected Tween(Easing easing)
    {
        _easing = easing;
        _clock = Clock;
        Running.Add(this);
    }

    /// <summary>True until it is completed or killed, also while it is paused.</summary>
    public bool IsRunning => !_isCompleted && !_isKilled;

    public bool IsPaused { get; private set; }

    /// <summary>Emits once when the tween completes. If it is killed, completes without a value.</summary>
    public Observable<Unit> Completed
    {
        get
        {
            if (_completed != null)
                return _completed;

            _completed = new ReplaySubject<Unit>(1);
            if (!IsRunning)
                TellEnd();
            return _completed;
        }
    }

    /// <summary>True if its target has been destroyed.</summary>
    internal virtual bool IsTargetGone => _target is SceneObject { IsDestroyed: true } or Component { IsDestroyed: true };

    internal bool IsUnscaled { get; private set; }

    /// <summary>Seconds of one pass.</summary>
    private protected double Duration { get; set; }

    /// <summary>The total seconds of all passes, including the delay.</summary>
    internal double Length => _passes == Endless ? double.PositiveInfinity : _delay + Duration * _passes;

    /// <summary>True if one of its callbacks killed or restarted it, so that the current update must stop.</summary>
    private protected bool IsInterrupted => _isKilled || _startsAnew;

    private double Clock => IsUnscaled ? Time.Unscaled : Time.Now;

    /// <summary>Tweens a number through a getter and a setter.</summary>
    public static ValueTween<float> To(Func<float> get, Action<float> set, float end, double seconds) =>
        new(get, set, end, seconds, static (from, to, share) => from + (to - from) * share);

    /// <summary>Tweens a vector through a getter and a setter.</summary>
    public static ValueTween<Vector2> To(Func<Vector2> get, Action<Vector2> set, Vector2 end, double seconds) =>
        new(get, set, end, seconds, static (from, to, share) => from + (to - from) * share);

    /// <summary>Tweens a colour through a getter and a setter.</summary>
    public static ValueTween<Color> To(Func<Color> get, Action<Color> set, Color end, double seconds) =>
        new(get, set, end, seconds, Color.Lerp);

    /// <summary>Sets the easing. On a sequence it applies to the whole timeline, including callbacks.</summary>
    public Tween Ease(Easing easing)
    {
        _easing = easing;
        return this;
    }

    /// <summary>Seconds before it begins, once for all repetitions.</summary>
    public Tween Delay(double seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>Repeats from the start, <paramref name="times"/> times in total or endlessly.</summary>
    public Tween Loop(int times = Endless)
    {
        _passes = times;
        return this;
    }

    /// <summary>Alternates forwards and backwards; each direction counts as one time.</summary>
    public Tween LoopBackAndForth(int times = Endless)
    {
        _goesBackAndForth = true;
        return Loop(times);
    }

    /// <summary>Sets whether it continues while the game is paused. That is the default for interface targets.</summary>
    public Tween Unscaled(bool isUnscaled = true)
    {
        IsUnscaled = isUnscaled;
        _clock = Clock;
        return this;
    }

    public Tween OnCompleted(Action action)
    {
        _onCompleted += action;
        return this;
    }

    /// <summary>Ends it with the component, like a subscription.</summary>
    public Tween AddTo(Component component)
    {
        _owner = component;
        return this;
    }

    public void Pause() => IsPaused = true;

    public void Resume()
    {
        IsPaused = false;
        _clock = Clock;
    }

    /// <summary>Rewinds to the start and plays again, including the delay. Does nothing once the tween has ended.</summary>
    public void Restart()
    {
        if (!IsRunning)
            return;

        _startsAnew = _isMoving;
        if (_isMoving)
            return;

        Rewind();
        _time = 0;
        Resume();
    }

    /// <summary>Stops it in its current state, without completing it.</summary>
    public void Kill()
    {
        if (!IsRunning)
            return;

        _isKilled = true;
        TellEnd();
    }

    void IDisposable.Dispose() => Kill();

    internal static void AdvanceAll()
    {
        for (int i = 0, count = Running.Count; i < count; i++)
            Running[i].Advance();
        Running.RemoveAll(static tween => tween._isPartOfSequence || !tween.IsRunning);
    }

    internal static void Reset() => Running.Clear();

    /// <summary>Ties it to the object or component that it animates. Interface targets run on unscaled time.</summary>
    private protected void SetTarget(object target)
    {
        _target = target;
        var moved = target as SceneObject ?? ((Component)target).Object;
        Unscaled(moved.Transform is RectTransform);
    }

    /// <summary>Called once, before the first update.</summary>
    private protected virtual void Begin() { }

    /// <summary>Applies the state at a fraction of one pass, from 0 to 1.</summary>
    private protected abstract void Show(double share);

    /// <summary>Applies the start state of a pass without invoking callbacks.</summary>
    private protected virtual void ShowStart() => Show(0);

    /// <summary>Hands control of this tween to a <see cref="Sequence"/>.</summary>
    internal void BecomePart()
    {
        if (_passes == Endless)
            throw new InvalidOperationException("An endless tween can't be part of a sequence: nothing would come after it.");
        if (_isPartOfSequence || !IsRunning)
            throw new InvalidOperationException("This tween has ended or is part of a sequence already.");

        _isPartOfSequence = true;
    }

    /// <summary>Applies the state at <paramref name="time"/> seconds after the start, including the delay.</summary>
    internal void MoveTo(double time)
    {
        if (_isKilled || IsTargetGone)
            return;

        var playing = time - _delay;
        if (playing < -Tolerance)
        {
            Rewind();
            return;
        }

        if (!_hasBegun)
            Begin();
        _hasBegun = true;
        _isUnderWay = true;

        var isOver = time > Length - Tolerance;
        var passes = Duration > 0 ? playing / Duration : 0;
        var pass = isOver ? _passes - 1 : (int)Math.Max(passes, 0);
        FinishPassesBefore(pass);
        Show(_easing.Apply(Turned(isOver || Duration == 0 ? 1 : Math.Max(passes - pass, 0))));
        if (isOver)
            Complete();
        else
            _isCompleted = false;
    }

    internal void Rewind()
    {
        if (!_isUnderWay)
            return;

        _isUnderWay = false;
        _isCompleted = false;
        _pass = 0;
        ShowStart();
    }

    private void Advance()
    {
        if (_isPartOfSequence || !IsRunning)
            return;
        if (IsTargetGone || _owner is { IsDestroyed: true })
        {
            Kill();
            return;
        }

        if (IsPaused)
            return;

        var now = Clock;
        _time += now - _clock;
        _clock = now;
        _isMoving = true;
        try
        {
            MoveTo(_time);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "tween");
            Kill();
        }

        _isMoving = false;
        if (_startsAnew)
            Restart();
    }

    private void FinishPassesBefore(int pass)
    {
        for (; _pass < pass && !IsInterrupted; _pass++)
        {
            Show(_easing.Apply(Turned(1)));
            if (!_goesBackAndForth)
                ShowStart();
        }

        _pass = pass;
    }

    private double Turned(double share) => _goesBackAndForth && _pass % 2 == 1 ? 1 - share : share;

    private void Complete()
    {
        if (_isCompleted || IsInterrupted)
            return;

        _isCompleted = true;
        if (_onCompleted != null)
            Guard(_onCompleted);
        TellEnd();
    }

    /// <summary>Logs an exception from a callback, so that the tween continues.</summary>
    private protected static void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "call of a tween");
        }
    }

    private void TellEnd()
    {
        if (_isCompleted)
            _completed?.OnNext(Unit.Default);
        _completed?.OnCompleted();
    }
}
