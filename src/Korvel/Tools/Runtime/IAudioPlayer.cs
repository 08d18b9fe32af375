namespace Tools;

/// <summary>Plays sounds and reports whether one is playing.</summary>
public interface IAudioPlayer
{
    bool IsPlayingAudio { get; }
}
