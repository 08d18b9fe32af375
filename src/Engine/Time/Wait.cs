namespace Engine2D;

/// <summary>What a routine waits for before it goes on.</summary>
public readonly struct Wait
{
    private enum Kinds
    {
        Frames,
        EndOfFrame,
        Seconds,
        UnscaledMoment,
        Condition,
        Routine,
    }

    private readonly Kinds _kind;
    private readonly double _amount;
    private readonly object? _subject;

    private Wait(Kinds kind, double amount = 0, object? subject = null) => (_kind, _amount, _subject) = (kind, amount, subject);

    /// <summary>Until the next frame.</summary>
    public static Wait Frame => Frames(1);

    /// <summary>Until everything of the frame but its drawing is done.</summary>
    public static Wait EndOfFrame => new(Kinds.EndOfFrame);

    public static Wait Frames(int count) => new(Kinds.Frames, Math.Max(count, 1));

    /// <summary>Seconds of game time, which stands still while the game is paused.</summary>
    public static Wait Seconds(double seconds) => new(Kinds.Seconds, seconds);

    /// <summary>Seconds that also pass while the game is paused.</summary>
    public static Wait UnscaledSeconds(double seconds) => new(Kinds.UnscaledMoment, Time.Unscaled + seconds);

    /// <summary>Until the condition is true; it is checked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Kinds.Condition, subject: condition);

    /// <summary>Until the other routine has ended.</summary>
    public static implicit operator Wait(Routine routine) => new(Kinds.Routine, subject: routine);

    internal bool IsForEndOfFrame => _kind == Kinds.EndOfFrame;

    internal Routine? Routine => _subject as Routine;

    /// <summary>True when the wait, begun at the given moment of an earlier frame, is over.</summary>
    internal bool IsOver(long sinceFrame, double since) => _kind switch
    {
        Kinds.Frames => Time.Frame >= sinceFrame + _amount,
        Kinds.EndOfFrame => true,
        Kinds.Seconds => Time.HasCome(since + _amount),
        Kinds.UnscaledMoment => Time.HasComeUnscaled(_amount),
        Kinds.Condition => ((Func<bool>)_subject!)(),
        _ => !Routine!.IsRunning,
    };
}
