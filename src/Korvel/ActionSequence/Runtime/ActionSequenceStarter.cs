using Tools;

namespace ActionSequence;

/// <summary>
/// Plays a scene of the story: one step after the other, between dark bars. Whoever ends it early may have every step
/// put into its end state, so that the world is the same as after the whole scene.
/// </summary>
public sealed class ActionSequenceStarter : Component, ITriggerable
{
    /// <summary>By this name others recognise the sequence.</summary>
    [Authored] private string _tag = "ActionSequence";
    [Authored] private bool _hideUI;
    [Authored] private bool _cinemaMode = true;
    /// <summary>Without it the first step waits for the bars.</summary>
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

    /// <summary>True while it runs, which lasts until the bars have gone.</summary>
    public bool HasNoEffect() => _run != null;

    /// <summary>Stops where the sequence is. It can begin again at once.</summary>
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

    /// <summary>Stops, and puts every step into its end state.</summary>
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

    /// <summary>Decides from now on whether the player may skip, whatever the author said.</summary>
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

    /// <summary>Goes on once the stream is over, unless it gave nothing or the run has ended meanwhile.</summary>
    private static Observable<Unit> Then(Observable<Unit> before, Run run, Func<Observable<Unit>> next) =>
        // SelectMany would lose a failure that comes later than the end of its source.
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

    /// <summary>The sequence may have begun again while the bars went.</summary>
    private void Finish(Run run)
    {
        if (_run == run)
            _run = null;
        ActionSequenceEvents.Instance.FinishSequence(this, run.IsCanceled);
    }

    private sealed class Run
    {
        public readonly SerialDisposable Steps = new();

        /// <summary>True when the last step is over, although the bars may still be seen.</summary>
        public bool HasEnded { get; set; }

        public bool IsCanceled { get; set; }
    }
}
