using Microsoft.Xna.Framework.Audio;

namespace Engine2D;

/// <summary>Keeps short clips ready for the device once they were asked for.</summary>
internal static class DecodedClips
{
    /// <summary>Bytes for all sounds that a place or a game needs, and for hundreds of spoken words.</summary>
    private const long Room = 48 << 20;

    /// <summary>Without a value while a clip is being decoded, and for good when that failed.</summary>
    private static readonly Dictionary<AudioClip, SoundEffect?> Sounds = [];
    private static long _size;

    /// <summary>Gives the sound of a clip; none while it is being decoded in the background.</summary>
    public static SoundEffect? Find(AudioClip clip)
    {
        if (Sounds.TryGetValue(clip, out var sound))
            return sound;

        Sounds[clip] = null;
        MainThread.RunInBackground(
            () => new SoundEffect(clip.Decode(), clip.SampleRate, (AudioChannels)clip.Channels),
            decoded => Add(clip, decoded),
            exception => Log.Exception(exception, $"clip \"{clip.Name}\""));
        return null;
    }

    private static void Add(AudioClip clip, SoundEffect sound)
    {
        if (_size + clip.Size > Room)
            MakeRoom();
        _size += clip.Size;
        Sounds[clip] = sound;
    }

    /// <summary>Forgets everything that is not sounding; the little that is needed again is quickly decoded.</summary>
    private static void MakeRoom()
    {
        foreach (var (clip, sound) in Sounds)
        {
            if (sound == null || AudioDevice.IsHeard(clip))
                continue;

            sound.Dispose();
            Sounds.Remove(clip);
            _size -= clip.Size;
        }
    }
}
