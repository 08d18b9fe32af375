namespace Tools;

/// <summary>A component whose effect can be suspended temporarily.</summary>
public interface IMutable
{
    bool IsMute { get; }

    void Mute();

    void Unmute();
}
