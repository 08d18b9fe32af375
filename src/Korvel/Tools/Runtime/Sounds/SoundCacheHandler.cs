namespace Tools;

/// <summary>Plays sounds by the path of their clip, and caches both loaded and missing clips.</summary>
public sealed class SoundCacheHandler : LazySingleton<SoundCacheHandler>
{
    private readonly Dictionary<string, AudioClip?> _cachedSound = [];

    /// <summary>Stops the source and plays the clip; a missing clip only stops it.</summary>
    public void PlaySound(string path, AudioSource audioSource) =>
        audioSource.PlayIfPossible(GetAudioClip(path), 1, stopCurrent: true);

    public AudioClip? GetAudioClip(string path)
    {
        if (!_cachedSound.TryGetValue(path, out var clip))
            _cachedSound[path] = clip = Assets.Find<AudioClip>(path);
        return clip;
    }
}
