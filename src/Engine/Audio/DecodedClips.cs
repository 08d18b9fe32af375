using Microsoft.Xna.Framework.Audio;

namespace Engine2D;

/// <summary>Caches decoded short clips.</summary>
internal static class DecodedClips
{
    /// <summary>The cache size in bytes: enough for the sounds of a place or a minigame and hundreds of spoken words.</summary>
    private const long Room = 48 << 20;

    /// <summary>The value is null while a clip is being decoded, and stays null if decoding failed.</summary>
    private static readonly Dictionary<AudioClip, SoundEffect?> Sounds = [];
    private static long _size;

    /// <summary>Returns the decoded sound of a clip; null while it is being decoded in the background.</summary>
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

    /// <summary>Evicts all clips that are not playing; the few that are needed again decode quickly.</summary>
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
