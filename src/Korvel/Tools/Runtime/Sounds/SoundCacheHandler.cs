namespace Tools;

/// <summary>Plays sounds by the path of their clip. Clips that were loaded or found missing once are not looked for again.</summary>
public sealed class SoundCacheHandler : LazySingleton<SoundCacheHandler>
{
    private readonly Dictionary<string, AudioClip?> _cachedSound = [];

    /// <summary>Plays the clip in place of what the source still plays; a missing one leaves silence.</summary>
    public void PlaySound(string path, AudioSource audioSource) =>
        audioSource.PlayIfPossible(GetAudioClip(path), 1, stopCurrent: true);

    public AudioClip? GetAudioClip(string path)
    {
        if (!_cachedSound.TryGetValue(path, out var clip))
            _cachedSound[path] = clip = Assets.Find<AudioClip>(path);
        return clip;
    }
}
