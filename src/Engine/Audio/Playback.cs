using Microsoft.Xna.Framework.Audio;

namespace Engine2D;

/// <summary>What the device plays for a voice. It follows the voice frame by frame and is never asked for anything.</summary>
internal sealed class Playback(Voice voice)
{
    /// <summary>Seconds; longer clips are decoded while they play.</summary>
    private const double LongestWhole = 5;

    /// <summary>Seconds in which a sound dies away when somebody stops it; music and other endless sounds take longer.</summary>
    private const double Farewell = 0.1, LongFarewell = 0.5;

    private Voice _voice = voice;
    private ClipStream? _stream;
    private SoundEffectInstance? _instance;
    private float _gain = -1;
    private float _pitch = -1;
    private double? _stoppedAt;

    public AudioClip Clip => _voice.Clip;

    /// <summary>Plays for another voice from now on, if it begins the endless sound again that is just dying away.</summary>
    public bool GoesOnWith(Voice next)
    {
        if (!_voice.IsStopped || !_voice.IsLooping || _instance == null || next.Clip != Clip)
            return false;

        (_voice, _stoppedAt, _gain) = (next, null, -1);
        return true;
    }

    /// <summary>Brings the device in line with the voice; false when there is nothing more to hear.</summary>
    public bool Follow()
    {
        if (_instance == null)
            return Begin();
        if (DiesAway(_instance))
            return true;

        // The device does not notice a change of looping until it plays again.
        var isStopped = _stream != null ? !_stream.GoOn(_voice.IsLooping) : _instance.State == SoundState.Stopped;
        var isRepeated = _stream?.HasRepeated ?? _instance.IsLooped;
        if (_voice.IsStopped || (isStopped && !_voice.IsLooping) || (isRepeated && _voice.HasEnded))
        {
            End();
            return false;
        }

        Tune(_instance);
        if (isStopped)
            Play(_instance);
        else if (Stands && _instance.State == SoundState.Playing)
            _instance.Pause();
        else if (!Stands && _instance.State == SoundState.Paused)
            _instance.Resume();
        return true;
    }

    private bool Stands => AudioMixer.IsPaused || _voice.Pitch == 0;

    private bool DiesAway(SoundEffectInstance instance)
    {
        if (!_voice.IsStopped || Stands)
            return false;

        _stoppedAt ??= AudioMixer.Now;
        var left = 1 - (AudioMixer.Now - _stoppedAt.Value) / (_voice.IsLooping ? LongFarewell : Farewell);
        if (left <= 0)
            return false;

        instance.Volume = _voice.Gain * (float)left;
        _stream?.GoOn(_voice.IsLooping);
        return true;
    }

    private bool Begin()
    {
        // A sound that is decoded only after its end has come too late.
        if (_voice.IsStopped || _voice.HasEndedFor(seconds: 0.5))
        {
            End();
            return false;
        }

        _instance = Stands ? null : FindInstance();
        if (_instance != null)
        {
            Tune(_instance);
            Play(_instance);
        }

        return true;
    }

    /// <summary>None while the beginning is being decoded.</summary>
    private SoundEffectInstance? FindInstance()
    {
        if (_voice.Clip.Duration <= LongestWhole)
            return DecodedClips.Find(_voice.Clip)?.CreateInstance();

        _stream ??= new ClipStream(_voice.Clip);
        return _stream.Instance.PendingBufferCount > 0 ? _stream.Instance : null;
    }

    private void Play(SoundEffectInstance instance)
    {
        if (_stream == null)
            instance.IsLooped = _voice.IsLooping;
        instance.Play();
    }

    private void End()
    {
        _instance?.Dispose();
        _stream?.Dispose();
    }

    private void Tune(SoundEffectInstance instance)
    {
        if (_gain != _voice.Gain)
            instance.Volume = _gain = _voice.Gain;
        if (_pitch == _voice.Pitch || _voice.Pitch == 0)
            return;

        // The device counts in octaves and knows only one up and one down.
        _pitch = _voice.Pitch;
        instance.Pitch = Math.Clamp(MathF.Log2(_pitch), -1, 1);
    }
}
