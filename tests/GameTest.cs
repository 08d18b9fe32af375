namespace Tests;

/// <summary>A fresh game without a window for each test. Time passes only when the test says so.</summary>
public abstract partial class GameTest : IDisposable
{
    protected GameTest()
    {
        Engine.Reset();
        Chance.Seed(1);
    }

    public virtual void Dispose()
    {
        Engine.Reset();
        GC.SuppressFinalize(this);
    }

    /// <summary>Runs frames of 1/60 s.</summary>
    protected static void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
            Engine.Advance(1 / 60.0);
    }

    /// <summary>Runs frames until so many seconds have passed.</summary>
    protected static void Seconds(double seconds) => Frames((int)Math.Ceiling(seconds * 60 - 1e-6));
}
