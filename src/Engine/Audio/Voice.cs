namespace Engine2D;

/// <summary>One playing instance of a clip. It ends by the audio clock, whether or not a device plays it.</summary>
internal sealed class Voice(AudioSource source, AudioClip clip, float volume)
{
    private double _position;
    private double _since = AudioMixer.Now;
    private float _pitch = source.Pitch;
    private bool _isLooping;

    public AudioClip Clip => clip;

    /// <summary>True once it has been stopped before its end.</summary>
    public bool IsStopped { get; private set; }

    public bool HasEnded => IsStopped || (!_isLooping && Position >= clip.Duration - 1e-6);

    public bool HasEndedFor(double seconds) => HasEnded && Position >= clip.Duration + seconds * _pitch;

    /// <summary>When switched off, the current loop is the last.</summary>
    public bool IsLooping
    {
        get => _isLooping;
        set
        {
            if (_isLooping == value || HasEnded)
                return;

            Mark(Position % clip.Duration);
            _isLooping = value;
        }
    }

    /// <summary>The playback speed as a factor.</summary>
    public float Pitch
    {
        get => _pitch;
        set
        {
            Mark(Position);
            _pitch = value;
        }
    }

    /// <summary>The final volume, from 0 to 1.</summary>
    public float Gain => source.IsMuted ? 0 : Math.Clamp(volume * source.Volume * AudioMixer.Gain(source.Group), 0, 1);

    /// <summary>The seconds of the clip played so far, including all loops.</summary>
    private double Position => _position + (AudioMixer.Now - _since) * _pitch;

    public void Stop() => IsStopped = true;

    private void Mark(double position) => (_position, _since) = (position, AudioMixer.Now);
}
