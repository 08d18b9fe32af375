using Audio;
using SceneTools;

namespace RPG2D;

/// <summary>Plays the music of its scene for as long as the scene is open.</summary>
public sealed class SceneMusicPlayer : Component
{
    [Authored] private AudioClip? _musicAudio;
    [Authored] private bool _waitForSceneToLoadToPlay = true;
    /// <summary>Clears the music stack first.</summary>
    [Authored] private bool _clearStackOnPlay = true;

    public void PlaySceneMusic()
    {
        if (GameMusicPlayer.Instance is not { } player)
            return;

        if (_clearStackOnPlay)
            player.ClearStack();
        player.PlayMusic(_musicAudio, forceAddToStack: false);
    }

    protected override void OnStarted()
    {
        if (_waitForSceneToLoadToPlay)
            SceneLoader.Instance?.OnSceneLoaded.Take(1).Subscribe(_ => PlaySceneMusic()).AddTo(this);
        else
            PlaySceneMusic();
    }

    protected override void OnDestroyed() => GameMusicPlayer.Instance?.Stop(_musicAudio);
}
