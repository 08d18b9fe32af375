/*
 * Holds the two clocks and two frame queues that are shared by everything that waits. Fire runs
 * both clocks and then the frame-start queue, while FireEndOfFrame runs the other queue on its
 * own.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Engine2D;

/// <summary>Runs the timers that wait for seconds or frames, and makes the game's clocks the default for all streams.</summary>
internal static class Timers
{
    public static readonly FrameQueue FrameStarts = new();
    public static readonly FrameQueue FrameEnds = new();
    /// <summary>
    /// Reads the time through a delegate on each call, so the clock follows Time, including its
    /// reset.
    /// </summary>
    public static readonly Clock Game = new(static () => Time.Now);
    public static readonly Clock Unscaled = new(static () => Time.Unscaled);

    public static void Fire()
    {
        Game.Fire();
        Unscaled.Fire();
        FrameStarts.Run();
    }

    public static void FireEndOfFrame() => FrameEnds.Run();

    public static void Reset()
    {
        Game.Reset();
        Unscaled.Reset();
        FrameStarts.Reset();
        FrameEnds.Reset();
    }

    /// <summary>
    /// The runtime calls this before other code of the module runs, so streams that name no clock
    /// or frame provider get these.
    /// </summary>
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "No stream may start on the system's clock, whatever part of the game runs first.")]
    internal static void DriveStreams()
    {
        ObservableSystem.DefaultTimeProvider = Game;
        ObservableSystem.DefaultFrameProvider = FrameStarts;
        ObservableSystem.RegisterUnhandledExceptionHandler(static exception => Log.Exception(exception, "subscriber"));
    }
}
