namespace Engine2D;

/// <summary>Plays clips; without a sound device everything lasts as long as it would sound.</summary>
public sealed class AudioSource : Component
{
    internal static void UpdateAll() { }
}
