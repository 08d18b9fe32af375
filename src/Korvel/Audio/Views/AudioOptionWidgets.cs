/*
 * Binds the sliders for music, sound and voice volume and the mute toggle to the shared options in
 * AudioOptions.
 */
using UITools;

namespace Audio;

public sealed class AudioMusicSlider() : OptionSlider(AudioOptions.Instance.MusicVolume);

public sealed class AudioSoundSlider() : OptionSlider(AudioOptions.Instance.SoundVolume);

public sealed class AudioVoiceSlider() : OptionSlider(AudioOptions.Instance.VoiceVolume);

public sealed class AudioMuteToggle() : OptionToggle(AudioOptions.Instance.Mute);
