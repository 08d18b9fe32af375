/*
 * Turns each change of the battle state into commands for the shared GameMusicPlayer, while the
 * defeat clip plays on a separate AudioSource. HasWon links the two ends: PlayEnd mutes the music
 * after a defeat, and StopBattleMusic reads the same flag to lift the mute.
 */
using Audio;
using Tools;

/// <summary>Plays the battle music and the result music, then resumes the location's music.</summary>
public sealed class BattleMusicPlayer : Component
{
    [Authored] private AudioClip _victoryMusic = null!;
    [Authored] private GameSound _defeatClip = null!;

    private BattleDataContainer _battleData = null!;
    private AudioSource _soundEffectSource = null!;

    protected override void OnCreated()
    {
        _battleData = this.Get<BattleDataContainer>()!;
        _soundEffectSource = this.Get<AudioSource>()!;
    }

    protected override void OnStarted()
    {
        // Skips the value that is replayed on subscribing, so only real changes act on the music.
        _battleData.BattleStateProp.Skip(1).Subscribe(OnStateChanged).AddTo(this);
    }

    private void OnStateChanged(BattleState state)
    {
        // Comes before the check for a player, so the defeat clip ends on a retry or on closing
        // even without one.
        if (state is BattleState.Started or BattleState.NotStarted)
            _soundEffectSource.Stop();
        if (GameMusicPlayer.Instance is not { } player)
            return;

        if (state is BattleState.Started or BattleState.Introduction)
            player.PlayMusic(_battleData.BattleData.Music, forceAddToStack: false);
        else if (state == BattleState.EndDialogue)
            PlayEnd(player);
        else if (state == BattleState.NotStarted)
            StopBattleMusic(player);
    }

    private void PlayEnd(GameMusicPlayer player)
    {
        player.StopCurrentMusic();
        if (_battleData.HasWon)
        {
            player.PlayMusic(_victoryMusic, forceAddToStack: false);
            return;
        }

        player.Mute();
        _soundEffectSource.PlayGameSound(_defeatClip, stopCurrent: true);
    }

    private void StopBattleMusic(GameMusicPlayer player)
    {
        var current = player.GetCurrentMusic();
        // Stops only music that belongs to the battle; anything else that has started meanwhile
        // plays on.
        if (current != null && (current == _victoryMusic || current == _battleData.BattleData.Music))
            player.Stop(current);
        // Also runs when the battle was left before its end, with nothing muted.
        if (!_battleData.HasWon)
            player.UnMute();
    }
}
