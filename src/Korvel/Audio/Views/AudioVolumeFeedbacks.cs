using Tools;

namespace Audio;

/// <summary>Plays a sample after a volume option has stopped changing, even while the game is paused.</summary>
public abstract class AudioVolumeFeedback(FloatOption volume) : Component
{
    private const int ThrottleMs = 500;

    protected abstract void Play();

    protected override void OnEnabled() => volume.Property
        .Skip(1)
        .Quiet(ThrottleMs / 1000.0, Time.UnscaledClock)
        .Subscribe(_ => Play())
        .AddToEnabled(this);
}

/// <summary>Triggers the sound player on its object.</summary>
public sealed class AudioSoundVolumeFeedback() : AudioVolumeFeedback(AudioOptions.Instance.SoundVolume)
{
    private GameSoundPlayer _gameSoundPlayer = null!;

    protected override void Play() => _gameSoundPlayer.Trigger();

    protected override void OnCreated() => _gameSoundPlayer = this.Get<GameSoundPlayer>()!;
}

/// <summary>Plays its clip on the source of its object.</summary>
public sealed class AudioVoiceVolumeFeedback() : AudioVolumeFeedback(AudioOptions.Instance.VoiceVolume)
{
    [Authored] private AudioClip _clip = null!;

    private AudioSource _source = null!;

    protected override void Play() => _source.PlayIfPossible(_clip, 1, stopCurrent: true);

    protected override void OnCreated() => _source = this.Get<AudioSource>()!;
}
