namespace Engine2D;

/// <summary>The clocks of the game. Game time follows <see cref="Scale"/> and stands still at 0; unscaled time never stops.</summary>
public static class Time
{
    /// <summary>Seconds of game time between two physics steps.</summary>
    public const double PhysicsStep = 0.02;

    private static double _physicsTime;

    /// <summary>Game time in seconds since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Game time that the current frame adds.</summary>
    public static float Delta { get; private set; }

    public static double Unscaled { get; private set; }

    public static float UnscaledDelta { get; private set; }

    /// <summary>The unscaled time of the last physics step; while the game is paused, that of the current frame.</summary>
    public static double UnscaledAtPhysicsStep { get; private set; }

    /// <summary>How fast game time runs: 1 is normal, 0 is a pause.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>The number of the current frame, from 1.</summary>
    public static long Frame { get; private set; }

    /// <summary>Game time as a clock for stream operators; the default clock.</summary>
    public static TimeProvider GameClock => Timers.Game;

    /// <summary>Unscaled time, for stream operators that continue while the game is paused.</summary>
    public static TimeProvider UnscaledClock => Timers.Unscaled;

    /// <summary>The source of dates; tests replace it.</summary>
    public static TimeProvider Calendar { get; set; } = TimeProvider.System;

    public static DateTime UtcNow => Calendar.GetUtcNow().UtcDateTime;

    public static DateTime LocalNow => Calendar.GetLocalNow().DateTime;

    /// <summary>How much of the next physics step has passed, from 0 to 1.</summary>
    internal static float PhysicsShare => (float)Math.Clamp((Now - _physicsTime) / PhysicsStep, 0, 1);

    /// <summary>True once game time has reached <paramref name="moment"/>, with a tolerance so that rounding never makes it a frame late.</summary>
    internal static bool HasCome(double moment) => moment <= Now + 1e-6;

    internal static bool HasComeUnscaled(double moment) => moment <= Unscaled + 1e-6;

    internal static void BeginFrame(double seconds)
    {
        Frame++;
        Unscaled += seconds;
        UnscaledDelta = (float)seconds;
        Now += seconds * Scale;
        Delta = (float)(seconds * Scale);
    }

    /// <summary>True as long as game time is ahead of physics by a whole step.</summary>
    internal static bool TakePhysicsStep()
    {
        if (Scale == 0)
            UnscaledAtPhysicsStep = Unscaled;
        if (Scale == 0 || _physicsTime + PhysicsStep > Now + 1e-9)
            return false;

        _physicsTime += PhysicsStep;
        UnscaledAtPhysicsStep = Unscaled;
        return true;
    }

    internal static void Reset()
    {
        (Now, Unscaled, _physicsTime, UnscaledAtPhysicsStep) = (0, 0, 0, 0);
        (Delta, UnscaledDelta, Scale, Frame) = (0, 0, 1, 0);
        Calendar = TimeProvider.System;
    }
}
