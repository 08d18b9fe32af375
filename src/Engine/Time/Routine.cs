/*
 * Advances iterators that yield Wait values, using one static list that all routines share without
 * a lock. Start registers a routine and steps it to its first wait; after that, ResumeAll and
 * ResumeAtEndOfFrame scan the list, each for its own kind of wait, and step what is due. When a
 * step ends a routine, its iterator is disposed and the routines waiting for it are stepped at
 * once. Stopped routines stay in the list until a scan has finished, so indexes remain valid while
 * routines start and stop others.
 */
namespace Engine2D;

/// <summary>
/// A coroutine. It runs immediately up to its first wait. It always resumes at the same point of the frame: after update steps
/// and tweens, before late steps. Only <see cref="Wait.EndOfFrame"/> resumes later.
/// </summary>
public sealed class Routine
{
    private static readonly List<Routine> Running = [];
    /// <summary>
    /// The frame whose end-of-frame pass has begun; -1 matches none, since frames count up from 0.
    /// </summary>
    private static long _endedFrame = -1;

    private readonly IEnumerator<Wait> _steps;
    private readonly Component? _owner;
    private Wait _wait;
    private long _waitsSinceFrame;
    private double _waitsSince;
    private long _firstFrame;
    private bool _isStepping;

    private Routine(IEnumerator<Wait> steps, Component? owner) => (_steps, _owner) = (steps, owner);

    public bool IsRunning { get; private set; }

    /// <summary>Runs a routine that belongs to no component.</summary>
    public static Routine Start(IEnumerator<Wait> steps) => Start(steps, null);

    /// <summary>Stops the routine at its current wait.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;

        IsRunning = false;
        // A routine that stops itself is still inside MoveNext, so Step disposes the iterator once
        // that returns.
        if (!_isStepping)
            _steps.Dispose();
    }

    internal static Routine Start(IEnumerator<Wait> steps, Component? owner)
    {
        var routine = new Routine(steps, owner);
        // A null owner matches neither pattern and passes. A refused routine is never running, so
        // a routine that waits for it moves on at once.
        if (owner is { IsDestroyed: true } or { Object.ActiveInHierarchy: false })
        {
            Log.Warning($"{owner.GetType().Name} on \"{owner.Object.Path()}\" is inactive: its routine does not run.");
            return routine;
        }

        // All of this precedes the first step, because that step may already call Stop or StopAll,
        // which rely on the flags and the list.
        if (owner != null)
            owner.HasRoutines = true;
        routine.IsRunning = true;
        Running.Add(routine);
        routine.Step();
        return routine;
    }

    internal static void ResumeAll() => Resume(atEndOfFrame: false);

    internal static void ResumeAtEndOfFrame()
    {
        // Set before resuming, so that a routine which waits for the end of frame again during
        // this pass gets the next frame.
        _endedFrame = Time.Frame;
        Resume(atEndOfFrame: true);
    }

    internal static void StopAll(Component component)
    {
        if (!component.HasRoutines)
            return;

        component.HasRoutines = false;
        for (var i = 0; i < Running.Count; i++)
            if (Running[i]._owner == component)
                Running[i].Stop();
    }

    internal static void Reset()
    {
        for (var i = 0; i < Running.Count; i++)
            Running[i].Stop();
        Running.Clear();
        _endedFrame = -1;
    }

    private static void Resume(bool atEndOfFrame)
    {
        // Count is read anew each time because steps can add routines; _firstFrame keeps those
        // from resuming in the same pass.
        for (var i = 0; i < Running.Count; i++)
        {
            var routine = Running[i];
            if (routine.IsRunning && routine._wait.IsForEndOfFrame == atEndOfFrame && routine._firstFrame <= Time.Frame)
                routine.StepIfDue();
        }

        Running.RemoveAll(static routine => !routine.IsRunning);
    }

    private void StepIfDue()
    {
        try
        {
            if (!_wait.IsOver(_waitsSinceFrame, _waitsSince))
                return;
        }
        catch (Exception exception)
        {
            Fail(exception);
            return;
        }

        Step();
    }

    private void Step()
    {
        _isStepping = true;
        try
        {
            // A wait for a routine that has already ended costs no frame: the loop goes straight
            // to the next wait.
            do
                MoveOn();
            while (IsRunning && _wait.Routine is { IsRunning: false });
        }
        catch (Exception exception)
        {
            Fail(exception);
        }

        _isStepping = false;
        if (IsRunning)
            return;

        _steps.Dispose();
        ContinueWaiting();
    }

    private void MoveOn()
    {
        if (!_steps.MoveNext())
        {
            IsRunning = false;
            return;
        }

        _wait = _steps.Current;
        _waitsSinceFrame = Time.Frame;
        _waitsSince = Time.Now;
        // In frame 7, an end-of-frame wait made before the end pass is due in 7, one made during
        // it in 8; other waits are due from 8.
        _firstFrame = _wait.IsForEndOfFrame && _endedFrame != Time.Frame ? Time.Frame : Time.Frame + 1;
    }

    private void Fail(Exception exception)
    {
        IsRunning = false;
        Log.Exception(exception, _owner == null ? "routine" : $"routine of {_owner.GetType().Name}");
    }

    /// <summary>Resumes the routines that were waiting for this one, in the same frame.</summary>
    private void ContinueWaiting()
    {
        // A routine that is stepping is passed over, as its iterator can't be re-entered.
        for (var i = 0; i < Running.Count; i++)
            if (Running[i].IsRunning && Running[i]._wait.Routine == this && !Running[i]._isStepping)
                Running[i].Step();
    }
}
