namespace Engine2D;

/// <summary>Fires what waits for seconds or frames.</summary>
internal static class Timers
{
    public static void Fire() { }

    public static void FireEndOfFrame() { }

    public static void Reset() { }
}
