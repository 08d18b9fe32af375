namespace Tools;

/// <summary>A sound with the volume at which it fits the others.</summary>
public sealed class GameSound : StaticDataHolder<AudioClip>
{
    [Authored] private float _volume = 1;

    public float Volume => _volume;
}

public static class GameSoundExtensions
{
    /// <summary>Plays the sound once, over what still sounds or in its place; none plays nothing.</summary>
    public static void PlayGameSound(this AudioSource source, GameSound? gameSound, bool stopCurrent)
    {
        if (gameSound != null)
            source.PlayIfPossible(gameSound.Value, gameSound.Volume, stopCurrent);
    }
}
