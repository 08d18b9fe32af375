using Tools;

namespace UITools;

/// <summary>Plays the sounds of all buttons, so that each ends the one before.</summary>
public sealed class UIButtonSoundPlayer : Singleton<UIButtonSoundPlayer>
{
    private AudioSource _audioSource = null!;

    public void PlaySound(GameSound? sound) => _audioSource.PlayGameSound(sound, stopCurrent: true);

    protected override void OnRegistered() => _audioSource = this.Get<AudioSource>()!;
}

/// <summary>Sounds at every click on its object, also when a button there is disabled.</summary>
public sealed class ButtonSoundHandler : Component, IPointerClick
{
    [Authored] private GameSound? _sound;

    public void OnPointerClick(PointerEvent pointer) => UIButtonSoundPlayer.Instance?.PlaySound(_sound);
}
