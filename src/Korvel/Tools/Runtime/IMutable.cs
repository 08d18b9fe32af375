namespace Tools;

/// <summary>Something that can be kept quiet for a while.</summary>
public interface IMutable
{
    bool IsMute { get; }

    void Mute();

    void Unmute();
}
