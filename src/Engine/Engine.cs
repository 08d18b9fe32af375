namespace Engine2D;

/// <summary>
/// The whole game, one frame at a time. The window feeds it input, calls <see cref="Advance"/> and draws;
/// tests call it with any time step and need neither window, graphics nor sound.
/// </summary>
public static class Engine
{
    private static readonly List<Action> Resets = [];

    /// <summary>Runs one frame. The whole game relies on the order of its phases.</summary>
    public static void Advance(double seconds)
    {
        Time.BeginFrame(seconds);
        Input.ReadDevices();

        Input.UpdateActions();
        PointerEvents.Publish();
        Input.AnnounceActions();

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
        Focus.Settle();
        Settings.SaveAtEndOfFrame();
        App.CloseIfAsked();
    }

    /// <summary>
    /// Registers a callback for <see cref="Reset"/>. Code with static state (singletons, event hubs) registers here once, so that
    /// no state leaks between tests.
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
        // Loop by index, because a callback may cause further callbacks to be registered.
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
