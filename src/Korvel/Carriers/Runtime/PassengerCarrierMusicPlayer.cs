/*
 * Starts and stops one clip as the player boards and leaves the carrier on the same object.
 */
using Audio;

namespace Carriers;

/// <summary>Plays a piece of music while the player is aboard.</summary>
public sealed class PassengerCarrierMusicPlayer : Component
{
    [Authored] private AudioClip _music = null!;

    protected override void OnStarted() => this.Get<PassengerCarrier>()!.PlayerAboard.Subscribe(Play).AddTo(this);

    private void Play(bool isAboard)
    {
        // PlayerAboard also emits initially, so Stop is called at the start if the player isn't
        // aboard.
        if (isAboard)
            GameMusicPlayer.Instance?.PlayMusic(_music, forceAddToStack: false);
        else
            GameMusicPlayer.Instance?.Stop(_music);
    }
}
