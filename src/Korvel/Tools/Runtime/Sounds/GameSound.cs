namespace Tools;

/// <summary>An audio clip with its playback volume.</summary>
public sealed class GameSound : StaticDataHolder<AudioClip>
{
    [Authored] private float _volume = 1;

    public float Volume => _volume;
}

public static class GameSoundExtensions
{
    /// <summary>Plays the sound once, optionally stopping the current one first. Null plays nothing.</summary>
    public static void PlayGameSound(this AudioSource source, GameSound? gameSound, bool stopCurrent)
    {
        if (gameSound != null)
            source.PlayIfPossible(gameSound.Value, gameSound.Volume, stopCurrent);
    }
}
