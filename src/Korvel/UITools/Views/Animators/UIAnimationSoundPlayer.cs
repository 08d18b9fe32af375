/*
 * Plays interface sounds through the single AudioSource on its object, so a new sound cuts off the
 * one before it.
 */
using Tools;

namespace UITools;

/// <summary>Plays the sounds of interface animations.</summary>
public sealed class UIAnimationSoundPlayer : Singleton<UIAnimationSoundPlayer>
{
    private AudioSource _audioSource = null!;

    public void PlaySound(GameSound? sound) => _audioSource.PlayGameSound(sound, stopCurrent: true);

    protected override void OnRegistered() => _audioSource = this.Get<AudioSource>()!;
}
