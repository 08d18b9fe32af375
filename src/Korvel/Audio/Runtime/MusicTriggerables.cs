/*
 * Lets triggers control the shared GameMusicPlayer: start or stop a track, mute, unmute, or end
 * all music. Each call does nothing when there is no player instance.
 */
using Tools;

namespace Audio;

/// <summary>Stops the music and clears the music stack.</summary>
public sealed class AllGameMusicStopper : Component, ITriggerable
{
    [Authored] private float _delaySec;

    public void Trigger(SceneObject? source = null)
    {
        // The wait is tied to this component, so destroying it first cancels the stop. A delay of
        // zero or less stops at once.
        if (_delaySec > 0)
            After.Seconds(_delaySec).Subscribe(_ => StopAll()).AddTo(this);
        else
            StopAll();
    }

    private static void StopAll()
    {
        // With the stack empty, a later unmute finds no track to restart.
        GameMusicPlayer.Instance?.ClearStack();
        GameMusicPlayer.Instance?.Mute();
    }
}

public sealed class MusicStarter : Component, ITriggerable
{
    [Authored] private AudioClip _music = null!;
    [Authored] private bool _clearStackOnPlay;

    public void Trigger(SceneObject? source = null)
    {
        // Leaves the new track as the only entry, so stopping it later brings back no earlier
        // music.
        if (_clearStackOnPlay)
            GameMusicPlayer.Instance?.ClearStack();
        GameMusicPlayer.Instance?.PlayMusic(_music, GameMusicPlayer.AddStackMethod.OnlyIfDifferent);
    }
}

public sealed class MusicStopper : Component, ITriggerable
{
    [Authored] private AudioClip _music = null!;

    public void Trigger(SceneObject? source = null) => GameMusicPlayer.Instance?.Stop(_music);
}

public sealed class MusicMuter : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => GameMusicPlayer.Instance?.Mute();
}

public sealed class MusicUnmuter : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => GameMusicPlayer.Instance?.UnMute();
}
