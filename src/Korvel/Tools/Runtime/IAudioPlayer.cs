namespace Tools;

/// <summary>Something that plays sounds and knows whether one is heard now.</summary>
public interface IAudioPlayer
{
    bool IsPlayingAudio { get; }
}
