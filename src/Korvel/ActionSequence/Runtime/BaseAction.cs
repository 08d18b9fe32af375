namespace ActionSequence;

/// <summary>
/// One action of a sequence. Skipping applies the action's end state, and is called on every action, whether it has finished, is
/// running or has not started.
/// </summary>
public abstract class BaseAction
{
    /// <summary>A label for authors.</summary>
    [Authored] private string _name;
    /// <summary>Starts the next action at once, without waiting for this one.</summary>
    [Authored] private bool _runInParallel;

    protected BaseAction() => _name = GetType().Name;

    public bool RunInParallel => _runInParallel;

    /// <summary>The return value of an action that finishes immediately.</summary>
    protected static Observable<Unit> Done { get; } = Observable.Return(Unit.Default);

    /// <summary>Starts the action. The stream emits once and completes when it is over; completing without a value ends the sequence.</summary>
    public abstract Observable<Unit> PerformAction();

    public virtual void SkipAction() { }

    public override string ToString() => _name;
}

/// <summary>An action that finishes immediately, so that performing and skipping it are the same.</summary>
public abstract class InstantAction : BaseAction
{
    public sealed override Observable<Unit> PerformAction()
    {
        SkipAction();
        return Done;
    }

    public abstract override void SkipAction();
}
