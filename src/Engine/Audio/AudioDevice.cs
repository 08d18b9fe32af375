using Microsoft.Xna.Framework.Audio;

namespace Engine2D;

/// <summary>
/// Plays the sources' voices on the sound device. If there is no device, or it fails, the game continues silently: no game logic
/// depends on it.
/// </summary>
public static class AudioDevice
{
    /// <summary>The limit on simultaneous playbacks; devices support about twice as many.</summary>
    private const int MostPlaybacks = 100;

    private static readonly List<Playback> Playbacks = [];

    private static volatile bool _isOpen;
    private static volatile bool _isAwaited;
    private static volatile bool _isMissing;

    /// <summary>True once no device could be opened, or the device has failed.</summary>
    internal static bool IsMissing => _isMissing;

    /// <summary>Announces that a device is about to be opened, so that sounds started before then are still played.</summary>
    public static void Await() => _isAwaited = true;

    /// <summary>Opens the device, which takes a moment. Safe on any thread.</summary>
    public static void Open()
    {
        try
        {
            SoundEffect.Initialize();
            (_isOpen, _isMissing) = (true, false);
        }
        catch (Exception exception)
        {
            Log.Info($"No sound: {exception.Message}");
            _isMissing = true;
        }

        _isAwaited = false;
    }

    /// <summary>Starts playing a voice on the device. Music that stops with one scene and restarts in the next continues without a gap.</summary>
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
            (_isOpen, _isMissing) = (false, true);
        }
    }
}
