using Audio;

namespace Minigames;

/// <summary>Plays one track before the round and another during it, pushed on the music stack over the world's music.</summary>
public sealed class MinigameMusicPlayer : MinigameComponent
{
    [Authored] private AudioClip _gameRunningMusic = null!;
    [Authored] private AudioClip _gameIntroMusic = null!;

    protected override void OnStateChanged(GameState state)
    {
        if (state == GameState.Init || GameMusicPlayer.Instance is not { } player)
            return;

        if (state is GameState.Paused or GameState.GameOver)
        {
            player.StartBackgroundMode();
            return;
        }

        player.RestoreDefaultVolume();
        if (state != GameState.Started)
            player.Stop(_gameRunningMusic);
        if (state == GameState.Leaving)
            player.Stop(_gameIntroMusic);
        else
            player.PlayMusic(state == GameState.Started ? _gameRunningMusic : _gameIntroMusic, forceAddToStack: false);
    }
}
