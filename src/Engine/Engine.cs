namespace Engine2D;

/// <summary>
/// The whole game, one frame at a time. The window feeds it input, calls <see cref="Advance"/> and draws;
/// tests call it with any time step and need neither window, graphics nor sound.
/// </summary>
public static class Engine
{
    private static readonly List<Action> Resets = [];

    /// <summary>Runs one frame. The order of its phases is a promise that the whole game relies on.</summary>
    public static void Advance(double seconds)
    {
        Time.BeginFrame(seconds);
        Input.ReadDevices();

        Focus.BeginFrame();
        Input.Publish();
        PointerEvents.Publish();

        MainThread.Deliver();
        Scenes.AdvanceLoads();
        Timers.Fire();

        Steps.RunStarts();
        while (Time.TakePhysicsStep())
        {
            PhysicsWorld.BeginStep();
            Steps.RunPhysics();
            PhysicsWorld.Step(Time.PhysicsStep);
        }

        PhysicsWorld.Glide(Time.PhysicsShare);
        Steps.RunStarts();
        Steps.RunUpdates();

        Tween.AdvanceAll();
        Routine.ResumeAll();
        Steps.RunLateUpdates();
        Timers.FireEndOfFrame();
        Routine.ResumeAtEndOfFrame();

        Steps.DestroyMarked();
        AudioSource.UpdateAll();
        Canvas.LayOutAll();
        Settings.SaveAtEndOfFrame();
        App.CloseIfAsked();
    }

    /// <summary>
    /// Registers what must happen when the process starts afresh. Code that keeps statics
    /// (singletons, hubs) registers here once, so that no test sees what another one left.
    /// </summary>
    public static void OnReset(Action reset)
    {
        lock (Resets)
            Resets.Add(reset);
    }

    /// <summary>Returns the process to the state of a fresh start: no scenes, no run-time values, no timers, time scale 1.</summary>
    public static void Reset()
    {
        Scenes.Reset();
        PhysicsWorld.Reset();
        PointerEvents.Reset();
        Input.Reset();
        // Code that is used here for the first time registers meanwhile.
        for (var i = 0; i < Resets.Count; i++)
            Resets[i]();
        Assets.Reset();
        Tween.Reset();
        Routine.Reset();
        Timers.Reset();
        MainThread.Reset();
        Chance.Reset();
        Time.Reset();
    }
}
