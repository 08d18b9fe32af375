using Tools;

namespace UITools;

/// <summary>Plays the sounds of all buttons, so that each one cuts off the previous.</summary>
public sealed class UIButtonSoundPlayer : Singleton<UIButtonSoundPlayer>
{
    private AudioSource _audioSource = null!;

    public void PlaySound(GameSound? sound) => _audioSource.PlayGameSound(sound, stopCurrent: true);

    protected override void OnRegistered() => _audioSource = this.Get<AudioSource>()!;
}
