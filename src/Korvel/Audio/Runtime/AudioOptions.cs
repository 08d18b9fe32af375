using Tools;

namespace Audio;

/// <summary>Volumes go from 0 to 1.</summary>
public sealed class AudioOptions : LazySingleton<AudioOptions>
{
    public readonly BoolOption Mute = new("audioMute", false);
    public readonly FloatOption VoiceVolume = new("voiceVolume", 1);
    public readonly FloatOption SoundVolume = new("soundVolume", 0.65f);
    public readonly FloatOption MusicVolume = new("musicVolume", 0.25f);

    /// <summary>False while no voice reaches the player: muted, without volume or sound device, or hard of hearing.</summary>
    public static bool AreVoicesHeard => AudioMixer.IsHeard(AudioGroup.Voices) && !AccessibilityOptions.Instance.HearingImpairedMode.Value;
}
