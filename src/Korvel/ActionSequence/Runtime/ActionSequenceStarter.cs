using Tools;

namespace ActionSequence;

/// <summary>
/// Plays a scripted sequence of actions, one after the other, between cinema bars. Skipping applies the end state of every
/// action, so that the world is the same as after a full run.
/// </summary>
public sealed class ActionSequenceStarter : Component, ITriggerable
{
    /// <summary>The tag by which triggers and muters identify the sequence.</summary>
    [Authored] private string _tag = "ActionSequence";
    [Authored] private bool _hideUI;
    [Authored] private bool _cinemaMode = true;
    /// <summary>If false, the first action waits until the cinema bars are shown.</summary>
    [Authored] private bool _cinemaModeStartInParallel = true;
    [Authored] private bool _preventPlayerMovement = true;
    [Authored] private bool _isRelatedToPlayer = true;
    [Authored] private bool _allowSkip;
    [Authored] private List<BaseAction> _actions = [];
    [Authored] private bool _onStart;

    private bool? _allowSkipOverride;
    private Run? _run;

    public string Tag => _tag;

    public bool HideUI => _hideUI;

    public bool PreventPlayerMovement => _preventPlayerMovement;

    public bool IsRelatedToPlayer => _isRelatedToPlayer;

    public bool AllowSkip => _allowSkipOverride ?? _allowSkip;

    public bool LastSequenceWasSkipped { get; private set; }

    public void Trigger(SceneObject? source = null)
    {
        if (_run != null)
            return;

        var run = _run = new Run();
        LastSequenceWasSkipped = false;
        ActionSequenceEvents.Instance.StartSequence(this);
        if (!run.HasEnded)
            run.Steps.Disposable = Chain(run).Subscribe((Starter: this, run), static (_, _) => { }, static (result, ended) => ended.Starter.Complete(ended.run, result));
    }

    /// <summary>True while the sequence runs, which lasts until the cinema bars are hidden.</summary>
    public bool HasNoEffect() => _run != null;

    /// <summary>Stops the sequence without applying the remaining actions. It can be restarted at once.</summary>
    public void Cancel()
    {
        if (_run is not { } run)
        {
            if (_cinemaMode)
                CinemaMode.Instance?.Off();
            return;
        }

        _run = null;
        run.IsCanceled = true;
        End(run);
    }

    /// <summary>Stops the sequence and applies the end state of every action.</summary>
    public void SkipCurrentSequence()
    {
        if (_run is not { } run)
            return;

        LastSequenceWasSkipped = true;
        run.IsCanceled |= !run.HasEnded;
        End(run);
        foreach (var action in _actions)
            action.SkipAction();
    }

    /// <summary>Overrides the authored setting of whether the player may skip.</summary>
    public void OverrideAllowSkip(bool allowSkip) => _allowSkipOverride = allowSkip;

    public void AddAction(BaseAction action) => _actions.Add(action);

    protected override void OnStarted()
    {
        if (_onStart)
            Trigger();
    }

    protected override void OnDestroyed()
    {
        if (_run is not { HasEnded: false } run)
            return;

        run.IsCanceled = true;
        End(run);
    }

    private Observable<Unit> Chain(Run run)
    {
        var chain = Observable.Return(Unit.Default);
        if (_actions.Count == 0)
            return chain;

        if (_cinemaMode && _cinemaModeStartInParallel)
            CinemaMode.Instance?.On();
        else if (_cinemaMode)
            chain = Then(chain, run, static () => CinemaMode.Instance?.On() ?? Observable.Return(Unit.Default));

        foreach (var action in _actions)
            chain = Then(chain, run, () => Begin(action));
        return chain;
    }

    /// <summary>
    /// Runs <paramref name="next"/> after <paramref name="before"/> completes, unless that emitted nothing or the run has ended
    /// meanwhile.
    /// </summary>
    private static Observable<Unit> Then(Observable<Unit> before, Run run, Func<Observable<Unit>> next) =>
        // SelectMany would lose an error that arrives after its source has completed.
        before.TakeLast(1).Select(_ => run.HasEnded ? Observable.Empty<Unit>() : Observable.Defer(next)).Switch();

    private Observable<Unit> Begin(BaseAction action)
    {
        if (!action.RunInParallel)
            return action.PerformAction();

        action.PerformAction().Take(1).Subscribe(static _ => { }, static _ => { }).AddTo(this);
        return Observable.Return(Unit.Default);
    }

    private void Complete(Run run, Result result)
    {
        End(run);
        if (result.Exception is OperationCanceledException && run == _run)
            SkipCurrentSequence();
    }

    private void End(Run run)
    {
        if (run.HasEnded)
            return;

        run.HasEnded = true;
        run.Steps.Dispose();
        if (_cinemaMode && CinemaMode.Instance is { } bars)
            bars.Off().Subscribe(_ => Finish(run));
        else
            Finish(run);
    }

    /// <summary>The sequence may have been restarted while the cinema bars were closing.</summary>
    private void Finish(Run run)
    {
        if (_run == run)
            _run = null;
        ActionSequenceEvents.Instance.FinishSequence(this, run.IsCanceled);
    }

    private sealed class Run
    {
        public readonly SerialDisposable Steps = new();

        /// <summary>True when the last action is over, although the cinema bars may still be visible.</summary>
        public bool HasEnded { get; set; }

        public bool IsCanceled { get; set; }
    }
}
