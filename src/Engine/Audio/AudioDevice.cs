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

    private static volatile bool _isOpen;
    private static volatile bool _isAwaited;

    public static bool IsOpen => _isOpen;

    /// <summary>From now on a device is going to be opened, and what begins to play until then will be heard.</summary>
    public static void Await() => _isAwaited = true;

    /// <summary>Looks for a device, which takes a moment; safe on any thread.</summary>
    public static void Open()
    {
        try
        {
            SoundEffect.Initialize();
            _isOpen = true;
        }
        catch (Exception exception)
        {
            Log.Info($"No sound: {exception.Message}");
        }

        _isAwaited = false;
    }

    /// <summary>Music that ends with one scene and begins with the next is heard without a break.</summary>
    internal static void Hear(Voice voice)
    {
        if (!_isOpen && !_isAwaited)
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
        if (_isAwaited)
            return;
        if (!_isOpen)
        {
            Playbacks.Clear();
            return;
        }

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
            _isOpen = false;
        }
    }
}
