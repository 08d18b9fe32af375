using Microsoft.Xna.Framework.Audio;

namespace Engine2D;

/// <summary>
/// Lets the player hear what sources play. Where there is no device, or it fails, the game goes on in silence:
/// nothing in it depends on what the device does.
/// </summary>
public static class AudioDevice
{
    /// <summary>More at once than anybody can tell apart; devices take about twice as many.</summary>
    private const int MostPlaybacks = 100;

    private static readonly List<Playback> Playbacks = [];

    public static bool IsOpen { get; private set; }

    /// <summary>Looks for a device. Sources that begin to play afterwards can be heard.</summary>
    public static void Open()
    {
        try
        {
            SoundEffect.Initialize();
            IsOpen = true;
        }
        catch (Exception exception)
        {
            Log.Info($"No sound: {exception.Message}");
        }
    }

    /// <summary>Music that ends with one scene and begins with the next is heard without a break.</summary>
    internal static void Hear(Voice voice)
    {
        if (!IsOpen)
            return;

        foreach (var playback in Playbacks)
            if (playback.GoesOnWith(voice))
                return;

        if (Playbacks.Count < MostPlaybacks)
            Playbacks.Add(new Playback(voice));
    }

    internal static bool IsHeard(AudioClip clip)
    {
        foreach (var playback in Playbacks)
            if (playback.Clip == clip)
                return true;

        return false;
    }

    internal static void Update()
    {
        if (!IsOpen)
            return;

        try
        {
            for (var i = Playbacks.Count - 1; i >= 0; i--)
                if (!Playbacks[i].Follow())
                    Playbacks.RemoveAt(i);
        }
        catch (Exception exception)
        {
            Log.Warning($"The sound device failed, the game goes on in silence: {exception.Message}");
            Playbacks.Clear();
            IsOpen = false;
        }
    }
}
