/*
 * Keeps the level of a mixer group in step with the player's options. Each subclass only chooses
 * the volume option; the base class converts it to decibels and follows both it and the shared
 * mute option, starting two frames after OnStarted.
 */
using Tools;

namespace Audio;

/// <summary>Applies a volume option to its mixer group.</summary>
public abstract class AudioGroupMixerVolumeHandler : Component
{
    /// <summary>
    /// Also the floor of ToDB: volume 0 gives negative infinity, which is clamped to -80, while 0.1
    /// gives -20 and 1 gives 0.
    /// </summary>
    private const float MuteVolumeDb = -80;

    [Authored] private AudioGroup _group;

    protected abstract FloatOption VolumeOptionProperty { get; }

    /// <summary>Decibels for a volume from 0 to 1.</summary>
    public static float ToDB(float volume) => Math.Clamp(20 * MathF.Log10(volume), MuteVolumeDb, 0);

    public void SetVolumeMix(float valueDB)
    {
        Log.Info($"[{Object.Name} SetVolumeMix {valueDB}]");
        AudioMixer.SetLevel(_group, valueDB);
    }

    protected override void OnStarted() => After.Frames(2).Subscribe(_ => FollowOptions()).AddTo(this);

    /// <summary>Applies the volume and mute options. Moving the volume slider also unmutes the game.</summary>
    private void FollowOptions()
    {
        var volume = VolumeOptionProperty.Property;
        AudioOptions.Instance.Mute.Property.Subscribe(isMuted => SetVolumeMix(isMuted ? MuteVolumeDb : ToDB(volume.Value))).AddTo(this);
        // Skips the value emitted on subscribing, which would otherwise override a mute applied by
        // the line before.
        volume.Skip(1).Subscribe(value => SetVolumeMix(ToDB(value))).AddTo(this);
    }
}

public sealed class GameMusicVolumeHandler : AudioGroupMixerVolumeHandler
{
    protected override FloatOption VolumeOptionProperty => AudioOptions.Instance.MusicVolume;
}

public sealed class GameSoundsVolumeHandler : AudioGroupMixerVolumeHandler
{
    protected override FloatOption VolumeOptionProperty => AudioOptions.Instance.SoundVolume;
}

public sealed class GameVoiceVolumeHandler : AudioGroupMixerVolumeHandler
{
    protected override FloatOption VolumeOptionProperty => AudioOptions.Instance.VoiceVolume;
}
