namespace ActionSequence;

/// <summary>
/// One step of a sequence. A skip puts the world into the state that the step leaves behind; it comes for every step,
/// whether that has been done, is being done or has not begun.
/// </summary>
public abstract class BaseAction
{
    /// <summary>What authors call the step.</summary>
    [Authored] private string _name;
    /// <summary>Lets the next step begin at the same moment. Nobody waits for this one.</summary>
    [Authored] private bool _runInParallel;

    protected BaseAction() => _name = GetType().Name;

    public bool RunInParallel => _runInParallel;

    /// <summary>What a step returns that is over at once.</summary>
    protected static Observable<Unit> Done { get; } = Observable.Return(Unit.Default);

    /// <summary>Begins the step. The stream gives a value and completes when it is over; one without a value ends the sequence.</summary>
    public abstract Observable<Unit> PerformAction();

    public virtual void SkipAction() { }

    public override string ToString() => _name;
}

/// <summary>A step that changes the world in no time, so that doing and skipping it are the same.</summary>
public abstract class InstantAction : BaseAction
{
    public sealed override Observable<Unit> PerformAction()
    {
        SkipAction();
        return Done;
    }

    public abstract override void SkipAction();
}
