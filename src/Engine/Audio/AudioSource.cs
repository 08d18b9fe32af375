namespace Engine2D;

/// <summary>Plays one main clip and any number of one-shot clips. Without a sound device, clips still count as playing for their duration.</summary>
public sealed class AudioSource : Component
{
    [Authored] private AudioClip? _clip;
    [Authored] private bool _loop;
    [Authored] private float _volume = 1;
    [Authored] private float _pitch = 1;
    [Authored] private bool _mute;
    [Authored] private AudioGroup _group;
    [Authored] private bool _playsWhenEnabled;

    private readonly List<Voice> _voices = [];
    private Voice? _own;

    /// <summary>The main clip, which <see cref="Play"/> plays. Changing it, even to null, stops the previous one.</summary>
    public AudioClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip == value)
                return;

            _clip = value;
            _own?.Stop();
        }
    }

    public bool IsLooping
    {
        get => _loop;
        set
        {
            _loop = value;
            if (_own != null)
                _own.IsLooping = value;
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => _volume;
        set => _volume = Math.Clamp(value, 0, 1);
    }

    /// <summary>The speed as a factor: 2 is an octave higher and takes half the time.</summary>
    public float Pitch
    {
        get => _pitch;
        set
        {
            _pitch = Math.Max(value, 0);
            foreach (var voice in _voices)
                voice.Pitch = _pitch;
        }
    }

    /// <summary>A muted source keeps playing, silently.</summary>
    public bool IsMuted
    {
        get => _mute;
        set => _mute = value;
    }

    public AudioGroup Group
    {
        get => _group;
        set => _group = value;
    }

    /// <summary>All sounds since the source was last silent; some may have ended.</summary>
    internal IReadOnlyList<Voice> Voices => _voices;

    /// <summary>True until the last sound has ended, also during the pause of <see cref="AudioMixer.IsPaused"/>.</summary>
    public bool IsPlaying
    {
        get
        {
            foreach (var voice in _voices)
                if (!voice.HasEnded)
                    return true;

            return false;
        }
    }

    /// <summary>True until the last sound of this clip has ended.</summary>
    public bool IsPlayingClip(AudioClip? clip) => _voices.Exists(voice => voice.Clip == clip && !voice.HasEnded);

    /// <summary>Plays <see cref="Clip"/> from its start.</summary>
    public void Play()
    {
        _own?.Stop();
        _own = Begin(_clip, 1);
        if (_own != null)
            _own.IsLooping = _loop;
    }

    /// <summary>Plays a clip once, without stopping other sounds.</summary>
    public void PlayOnce(AudioClip? clip, float volume = 1) => Begin(clip, volume);

    /// <summary>Stops all sounds of this source.</summary>
    public void Stop()
    {
        foreach (var voice in _voices)
            voice.Stop();
        _voices.Clear();
    }

    protected override void OnEnabled()
    {
        if (_playsWhenEnabled)
            Play();
    }

    protected override void OnDisabled() => Stop();

    internal static void UpdateAll() => AudioDevice.Update();

    private Voice? Begin(AudioClip? clip, float volume)
    {
        _voices.RemoveAll(static voice => voice.HasEnded);
        if (clip == null || !Enabled || !Object.ActiveInHierarchy)
            return null;

        var voice = new Voice(this, clip, volume);
        _voices.Add(voice);
        AudioDevice.Hear(voice);
        return voice;
    }
}
