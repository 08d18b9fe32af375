using Tools;

namespace UITools;

/// <summary>Sounds for everything that appears and disappears in the interface.</summary>
public sealed class UIAnimationSoundPlayer : Singleton<UIAnimationSoundPlayer>
{
    private AudioSource _audioSource = null!;

    public void PlaySound(GameSound? sound) => _audioSource.PlayGameSound(sound, stopCurrent: true);

    protected override void OnRegistered() => _audioSource = this.Get<AudioSource>()!;
}
